/*
 * Builds a column of four volume rows, followed by the objects the caller passes in, and ties each
 * row to a volume in `QuorvaleSettings`. A moved slider goes through its static Update method to
 * the setter there. The way back is `Activated`, which copies the four stored volumes into the
 * sliders.
 */
using static QuorvaleSettings;

// The sound page of the settings.
public sealed class SoundSettingsMenu : Component
{
    Slider musicSlider = null!,
        sfxSlider = null!,
        uiSlider = null!,
        announcerSlider = null!;

    public static SceneObject Create(params SceneObject[] more)
    {
        // The rows are made first because the component below takes their sliders. Their callbacks
        // are static, so they need no page yet.
        SceneObject music = VolumeSlider.Create("music", "Music", UpdateMusicVolume),
            effects = VolumeSlider.Create("swords", "Effects", UpdateSFXVolume),
            clicks = VolumeSlider.Create("sound", "Interface", UpdateUIVolume),
            announcer = VolumeSlider.Create("chat", "Announcer", UpdateAnnouncerVolume);
        return new("Sound", Place.Fill())
        {
            new SoundSettingsMenu
            {
                musicSlider = music.Slider,
                sfxSlider = effects.Slider,
                uiSlider = clicks.Slider,
                announcerSlider = announcer.Slider,
            },
            new Column { Spacing = 8 },
            music,
            effects,
            clicks,
            announcer,
            more,
        };
    }

    /// <summary>
    /// Without this the sliders would not show volumes that were changed elsewhere while the page
    /// was inactive.
    /// </summary>
    protected override void Activated()
    {
        musicSlider.SetQuietly(GetMusicVolume());
        sfxSlider.SetQuietly(GetSFXVolume());
        uiSlider.SetQuietly(GetUIVolume());
        announcerSlider.SetQuietly(GetAnnouncerVolume());
    }

    public static void UpdateMusicVolume(float volume) => SetMusicVolume(volume);

    public static void UpdateSFXVolume(float volume) => SetSFXVolume(volume);

    public static void UpdateUIVolume(float volume) => SetUIVolume(volume);

    public static void UpdateAnnouncerVolume(float volume) => SetAnnouncerVolume(volume);
}
