static class TownSettingsScreen
{
    public static SceneObject Create()
    {
        var sound = SoundSettingsMenu.Create(
            VolumeSlider.Create("home", "Town music", QuorvaleSettings.GetTownMusicVolume, QuorvaleSettings.SetTownMusicVolume),
            VolumeSlider.Create("jungle", "Town sounds", QuorvaleSettings.GetTownAmbienceVolume, QuorvaleSettings.SetTownAmbienceVolume)
        );
        var graphics = GraphicsSettingsMenu.Create();
        var gameplay = GameplaySettingsMenu.Create();
        var menu = new SceneObject("Settings", Place.Fill())
        {
            new TownSettingsMenu { title = "Settings" },
            Tabs.Create(Place.TopStrip(46, 0, 62), ("Sound", sound), ("Graphics", graphics), ("Gameplay", gameplay)),
            Buttons.Icon("language", Place.TopRight(0, -3, 52, 52), () => LanguageSelectMenu.instance!.ShowMenu()),
            new SceneObject("Pages", Place.Fill(0, 62, 0, 0)) { sound, graphics, gameplay },
        };
        return Frames.Window("Settings", 680, 526, "settings", menu);
    }
}
