using static QuorvaleSettings;

// The sound page of the settings.
public static class SoundSettingsMenu
{
    public static SceneObject Create(params SceneObject[] more) =>
        new("Sound", Place.Fill())
        {
            new Column { Spacing = 8 },
            VolumeSlider.Create("music", "Music", GetMusicVolume, UpdateMusicVolume),
            VolumeSlider.Create("swords", "Effects", GetSFXVolume, UpdateSFXVolume),
            VolumeSlider.Create("sound", "Interface", GetUIVolume, UpdateUIVolume),
            VolumeSlider.Create("chat", "Announcer", GetAnnouncerVolume, UpdateAnnouncerVolume),
            more,
        };

    public static void UpdateMusicVolume(float volume) => SetMusicVolume(volume);

    public static void UpdateSFXVolume(float volume) => SetSFXVolume(volume);

    public static void UpdateUIVolume(float volume) => SetUIVolume(volume);

    public static void UpdateAnnouncerVolume(float volume) => SetAnnouncerVolume(volume);
}
