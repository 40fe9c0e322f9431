/// How loud things are.
static class SoundSettingsMenu
{
    /// <summary>
    /// Every slider gets a getter and a setter of a stored volume, so the panel holds no values of
    /// its own. Sliders passed in `more` are added after the four built here, in the order given.
    /// </summary>
    public static SceneObject Create(params SceneObject[] more)
    {
        var panel = new SceneObject("Sound", Place.Fill())
        {
            new Column { Spacing = 8 },
            VolumeSlider.Create("music", "Music", QuorvaleSettings.GetMusicVolume, QuorvaleSettings.SetMusicVolume),
            VolumeSlider.Create("swords", "Effects", QuorvaleSettings.GetSFXVolume, QuorvaleSettings.SetSFXVolume),
            VolumeSlider.Create("fullscreen", "Interface", QuorvaleSettings.GetUIVolume, QuorvaleSettings.SetUIVolume),
            VolumeSlider.Create("chat", "Announcer", QuorvaleSettings.GetAnnouncerVolume, QuorvaleSettings.SetAnnouncerVolume),
        };
        foreach (var slider in more)
            panel.Add(slider);
        return panel;
    }
}
