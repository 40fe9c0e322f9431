/// <summary>
/// Builds the town's settings window with three pages for sound, graphics and gameplay. The two
/// volume sliders are made first, since each is used twice: it is shown on the sound page, and
/// TownSettingsMenu sets it to the stored volume whenever the window is activated. Moving a slider
/// calls the menu's static update methods, which store the new volume. The tabs and the "Pages"
/// object must get the same three page objects, or a tab would switch something that is not shown.
/// </summary>
static class TownSettingsScreen
{
    public static SceneObject Create()
    {
        var music = VolumeSlider.Create("home", "Town music", TownSettingsMenu.UpdateTownMusicVolume);
        var ambience = VolumeSlider.Create("jungle", "Town sounds", TownSettingsMenu.UpdateTownAmbienceVolume);
        var sound = SoundSettingsMenu.Create(music, ambience);
        var graphics = GraphicsSettingsMenu.Create();
        var gameplay = GameplaySettingsMenu.Create();
        var menu = new SceneObject("Settings", Place.Fill())
        {
            new TownSettingsMenu
            {
                title = "Settings",
                townMusic = music.Slider,
                townAmbience = ambience.Slider,
            },
            Tabs.Create(Place.TopStrip(46, 0, 62), ("Sound", sound), ("Graphics", graphics), ("Gameplay", gameplay)),
            Buttons.Icon("language", Place.TopRight(0, -3, 52, 52), () => LanguageSelectMenu.instance!.ShowMenu()),
            new SceneObject("Pages", Place.Fill(0, 62, 0, 0)) { sound, graphics, gameplay },
        };
        return Frames.Window("Settings", 680, 526, "settings", menu);
    }
}
