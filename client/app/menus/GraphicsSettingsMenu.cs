/// What players set about how much there is to see.
static class GraphicsSettingsMenu
{
    /// <summary>
    /// Each row pairs a setting with the method that changes it; both must belong to the same
    /// setting, or the switch would show one and change another. Rows stand in the order listed.
    /// </summary>
    public static SceneObject Create() =>
        new("Graphics", Place.Fill())
        {
            new Column { Spacing = 8 },
            SettingSwitch.Create("Use HQ Effects", QuorvaleSettings.IsEffectQualityHigh, QuorvaleSettings.SetIsEffectQuality),
            SettingSwitch.Create("World effects", QuorvaleSettings.IsWorldEffectsOn, QuorvaleSettings.SetIsWorldEffectsOn),
            SettingSwitch.Create("Use HQ Textures", QuorvaleSettings.IsHighGraphicsMode, QuorvaleSettings.SetIsHighGraphicsMode),
            SettingSwitch.Create("Track off screen units", QuorvaleSettings.TrackOffScreenUnits, QuorvaleSettings.SetTrackOffScreenUnits),
        };
}
