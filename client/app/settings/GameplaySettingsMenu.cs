using static QuorvaleSettings;

// The gameplay page of the settings.
public sealed class GameplaySettingsMenu : Component
{
    // For developers only; for other players the setting is reset whenever this page is created.
    public required SceneObject dynamicJoystickToggle;

    public static SceneObject Create()
    {
        var dynamicJoystick = SettingSwitch.Create(
            "range",
            "Dynamic spell joystick",
            "Aiming begins where you press",
            DynamicSpellJoystick,
            SetDynamicJoystick
        );
        return new("Gameplay", Place.Fill())
        {
            new GameplaySettingsMenu { dynamicJoystickToggle = dynamicJoystick },
            new Column { Spacing = 8 },
            SettingSwitch.Create(
                "shop",
                "Control legends while shopping",
                "You keep the lead while the shop is open",
                ControlUnitWhileShopping,
                SetControlWhileShopping
            ),
            QuorvaleSettingToggleGroup.OffScreenUnits(),
            SettingSwitch.Create("clock", "Show the frame rate", "At the edge of the screen", DisplayFPSStats, SetFPSStats),
            dynamicJoystick,
        };
    }

    public static void SetControlWhileShopping() => SetControlUnitWhileShopping(!ControlUnitWhileShopping());

    public static void SetDynamicJoystick() => SetDynamicSpellJoystick(!DynamicSpellJoystick());

    public static void SetFPSStats() => SetDisplayFPSStats(!DisplayFPSStats());

    protected override void Created()
    {
        dynamicJoystickToggle.Active = IsDevModeAccess();
        if (!IsDevModeAccess())
            SetDynamicSpellJoystick(false);
    }
}
