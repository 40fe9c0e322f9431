using static QuorvaleSettings;

// The switches that spare a slow device or connection. Developers have them side by side.
static class QuorvaleSettingToggleGroup
{
    public static SceneObject Create(Place place) =>
        new("Toggles", place)
        {
            new Column { Spacing = 8 },
            OffScreenUnits(),
            HQEffects(),
            HQTextures(),
        };

    public static SceneObject OffScreenUnits() =>
        SettingSwitch.Create(
            "spectate",
            "Track off screen units",
            "Switch it off on a slow connection",
            TrackOffScreenUnits,
            () => SetTrackOffScreenUnits(!TrackOffScreenUnits())
        );

    public static SceneObject HQEffects() =>
        SettingSwitch.Create(
            "spell-star",
            "Use HQ Effects",
            "Richer spells and hits",
            IsEffectQualityHigh,
            GraphicsSettingsMenu.SetHQEffectsToggle
        );

    public static SceneObject HQTextures() =>
        SettingSwitch.Create(
            "fullscreen",
            "Use HQ Textures",
            "The world at full sharpness",
            IsHighGraphicsMode,
            GraphicsSettingsMenu.SetHighQualityToggle
        );
}
