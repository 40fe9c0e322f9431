/// What players set about how they play.
public sealed class GameplaySettingsMenu : Component
{
    /// <summary>
    /// Create adds this same object as the last row and hands it to the component; the two must
    /// stay one reference, or Created would hide something other than the switch on screen.
    /// </summary>
    public required SceneObject dynamicJoystick;

    public static SceneObject Create()
    {
        // for developers; others lose it whenever this panel is loaded
        var dynamicJoystick = SettingSwitch.Create(
            "Dynamic spell joystick",
            QuorvaleSettings.DynamicSpellJoystick,
            QuorvaleSettings.SetDynamicSpellJoystick
        );
        return new("Gameplay", Place.Fill())
        {
            new GameplaySettingsMenu { dynamicJoystick = dynamicJoystick },
            new Column { Spacing = 8 },
            SettingSwitch.Create(
                "Control legends while shopping",
                QuorvaleSettings.ControlUnitWhileShopping,
                QuorvaleSettings.SetControlUnitWhileShopping
            ),
            SettingSwitch.Create("Show the frame rate", QuorvaleSettings.DisplayFPSStats, QuorvaleSettings.SetDisplayFPSStats),
            dynamicJoystick,
        };
    }

    protected override void Created()
    {
        // Without developer access the row disappears and the setting is forced to false, because
        // a joystick left on earlier would otherwise stay on with no switch to turn it off.
        dynamicJoystick.Active = QuorvaleSettings.IsDevModeAccess();
        if (!dynamicJoystick.Active)
            QuorvaleSettings.SetDynamicSpellJoystick(false);
    }
}
