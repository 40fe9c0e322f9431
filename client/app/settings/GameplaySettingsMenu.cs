/*
 * Builds the page of gameplay switches and carries each press to the stored settings. `Create`
 * makes the component first, because the rows take its methods as callbacks, and then gives it the
 * rows' toggles. `Activated` copies the stored values into the toggles and the bool fields. A
 * press hands the toggle's field, by reference, and the matching setter of `QuorvaleSettings` to
 * `Flip`.
 */
using static QuorvaleSettings;

// The gameplay page of the settings.
public sealed class GameplaySettingsMenu : Component
{
    /// <summary>
    /// Null until `Create` fills them, so the component works only when it is made there.
    /// </summary>
    MenuToggle controlWhileShoppingToggle = null!,
        trackOffScreenUnitsToggle = null!,
        FPSToggle = null!,
        dynamicJoystickToggle = null!;

    /// <summary>
    /// The values as last read from the settings. A press starts from these and not from the store,
    /// so they have to be read again whenever the page opens.
    /// </summary>
    bool canControlWhileShopping,
        tracksOffScreenUnits,
        showFPSStats,
        dynamicJoystick;

    public static SceneObject Create()
    {
        var menu = new GameplaySettingsMenu();
        SceneObject shopping = SettingSwitch.Create(
                "shop",
                "Control legends while shopping",
                "You keep the lead while the shop is open",
                menu.SetControlWhileShopping
            ),
            offScreen = SettingSwitch.Create(
                "spectate",
                "Track off screen units",
                "Switch it off on a slow connection",
                menu.SetOffScreenUnits
            ),
            frameRate = SettingSwitch.Create("clock", "Show the frame rate", "At the edge of the screen", menu.SetFPSStats),
            joystick = SettingSwitch.Create("range", "Dynamic spell joystick", "Aiming begins where you press", menu.SetDynamicJoystick);
        // The row is hidden but still built, because `Activated` sets its toggle for every player.
        joystick.Active = IsDevModeAccess();
        // The toggles must be in place before the component joins the page below, since
        // `Activated` uses all four.
        menu.controlWhileShoppingToggle = shopping.Toggle;
        menu.trackOffScreenUnitsToggle = offScreen.Toggle;
        menu.FPSToggle = frameRate.Toggle;
        menu.dynamicJoystickToggle = joystick.Toggle;
        return new("Gameplay", Place.Fill())
        {
            menu,
            new Column { Spacing = 8 },
            shopping,
            offScreen,
            frameRate,
            joystick,
        };
    }

    // The joystick that moves is for developers; for other players it is switched off whenever this page is created.
    protected override void Created()
    {
        if (!IsDevModeAccess())
            SetDynamicSpellJoystick(false);
    }

    protected override void Activated()
    {
        // One read serves both the field and the toggle, so the two cannot start out different.
        controlWhileShoppingToggle.SetToggle(canControlWhileShopping = ControlUnitWhileShopping());
        trackOffScreenUnitsToggle.SetToggle(tracksOffScreenUnits = TrackOffScreenUnits());
        FPSToggle.SetToggle(showFPSStats = DisplayFPSStats());
        dynamicJoystickToggle.SetToggle(dynamicJoystick = DynamicSpellJoystick());
    }

    public void SetControlWhileShopping() => controlWhileShoppingToggle.Flip(ref canControlWhileShopping, SetControlUnitWhileShopping);

    public void SetOffScreenUnits() => trackOffScreenUnitsToggle.Flip(ref tracksOffScreenUnits, SetTrackOffScreenUnits);

    // The displays themselves watch the setting.
    public void SetFPSStats() => FPSToggle.Flip(ref showFPSStats, SetDisplayFPSStats);

    public void SetDynamicJoystick() => dynamicJoystickToggle.Flip(ref dynamicJoystick, SetDynamicSpellJoystick);
}
