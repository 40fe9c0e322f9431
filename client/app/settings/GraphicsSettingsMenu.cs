using static QuorvaleSettings;

// The graphics page of the settings.
public static class GraphicsSettingsMenu
{
    public static SceneObject Create() =>
        new("Graphics", Place.Fill())
        {
            new Column { Spacing = 8 },
            SettingSwitch.Create("spell-star", "Use HQ Effects", "Richer spells and hits", IsEffectQualityHigh, SetHQEffectsToggle),
            SettingSwitch.Create("jungle", "World effects", "Smoke, petals and other ornaments", IsWorldEffectsOn, SetWorldEffectsToggle),
            SettingSwitch.Create("fullscreen", "Use HQ Textures", "The world at full sharpness", IsHighGraphicsMode, SetHighQualityToggle),
        };

    public static void SetHQEffectsToggle() => SetIsEffectQuality(!IsEffectQualityHigh());

    public static void SetWorldEffectsToggle() => SetIsWorldEffectsOn(!IsWorldEffectsOn());

    public static void SetHighQualityToggle() => SetIsHighGraphicsMode(!IsHighGraphicsMode());
}
