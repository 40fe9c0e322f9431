/*
 * Opens the town's settings menu and checks that its rows show and change the stored settings, and
 * which settings sent by the operators are taken over. The constructor shows the screen, Open
 * brings up a tab by its label, and Row finds a setting by the name of its object.
 */
namespace Tests;

public sealed class SettingsTests : InterfaceTest
{
    readonly TownSettingsMenu menu;

    public SettingsTests()
    {
        // Stored as true before the menu exists, so that the false in the joystick test cannot
        // come from a value nobody touched.
        QuorvaleSettings.SetDynamicSpellJoystick(true);
        menu = Show(TownSettingsScreen.Create()).FindBelow<TownSettingsMenu>(withInactive: true)!;
    }

    void Open(string tab)
    {
        menu.ShowMenu();
        host.Run(0.5f);
        host.Press(tab);
    }

    SceneObject Row(string name) => menu.Owner.FindChild(name)!;

    [Fact]
    public void A_switch_holds_at_once()
    {
        var birds = new SceneObject("birds");
        Show(
            new("Meadow")
            {
                new OptionalWorldEffects { otherEffects = [birds] },
                birds,
            }
        );
        var smoke = Show(new("smoke") { new RemoveIfGraphicsSetting() });
        Open("Graphics");
        // The effects begin switched on, so the first press has to turn them off and the second on
        // again, each time for the setting and the object alike.
        foreach (bool isOn in new[] { false, true })
        {
            host.Press(Row("World effects"));
            host.Frame();
            Assert.Equal((isOn, isOn), (QuorvaleSettings.IsWorldEffectsOn(), birds.IsActive));
        }
        host.Press(Row("Use HQ Textures"));
        Assert.Equal(0.5f, host.Detail);
        // The smoke from before the switch stays, while smoke shown afterwards is gone: the
        // setting counts when the object appears.
        Assert.True(smoke.Exists());
        Assert.False(Show(new("smoke") { new RemoveIfGraphicsSetting() }).Exists());
    }

    [Fact]
    public void A_slider_stands_at_the_stored_volume_and_stores_a_new_one()
    {
        QuorvaleSettings.SetMusicVolume(0.5f);
        Open("Sound");
        var slider = Row("Music").Slider;
        Assert.Equal(0.5f, slider.Value);
        host.Press(slider.Owner);
        slider.Value = 0.25f;
        Assert.Equal(0.25f, QuorvaleSettings.GetMusicVolume());
    }

    [Fact]
    public void The_operators_choose_only_how_an_installation_begins()
    {
        LiveTuningManager.GotSettings("""{"isHighGraphicsMode": false}""", isBaseline: true, "all");
        // A baseline leaves the setting alone. Only the next message, which is none, turns it off,
        // and that value outlives the deleted preferences, while a later message no longer changes
        // anything.
        Assert.True(QuorvaleSettings.IsHighGraphicsMode());
        LiveTuningManager.GotSettings("""{"isHighGraphicsMode": false}""", isBaseline: false, "slow");
        Preferences.DeleteAll(); // a new account keeps the settings
        LiveTuningManager.GotSettings("""{"isEffectQualityHigh": false}""", isBaseline: false, "slower");
        Assert.Equal((false, true), (QuorvaleSettings.IsHighGraphicsMode(), QuorvaleSettings.IsEffectQualityHigh()));
    }

    [Fact]
    public void The_moving_spell_joystick_is_for_developers()
    {
        Open("Gameplay");
        Assert.Equal((false, false), (Row("Dynamic spell joystick").IsActive, QuorvaleSettings.DynamicSpellJoystick()));
    }
}
