using static QuorvaleSettings;

// The graphics page of the settings.
public static class GraphicsSettingsMenu
{
    public static SceneObject Create() =>
        new("Graphics", Place.Fill())
        {
            new Column { Spacing = 8 },
            QuorvaleSettingToggleGroup.HQEffects(),
            SettingSwitch.Create("jungle", "World effects", "Smoke, petals and other ornaments", IsWorldEffectsOn, SetWorldEffectsToggle),
            QuorvaleSettingToggleGroup.HQTextures(),
        };

    public static void SetHQEffectsToggle() => SetIsEffectQuality(!IsEffectQualityHigh());

    public static void SetWorldEffectsToggle() => SetIsWorldEffectsOn(!IsWorldEffectsOn());

    public static void SetHighQualityToggle() => SetIsHighGraphicsMode(!IsHighGraphicsMode());
}
