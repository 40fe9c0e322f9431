using static QuorvaleSettings;

// The settings menu of the town, which adds the town's own volumes.
public sealed class TownSettingsMenu : SingleMenu<TownSettingsMenu>
{
    public required Slider townMusic,
        townAmbience;

    protected override void Activated()
    {
        townMusic.SetQuietly(GetTownMusicVolume());
        townAmbience.SetQuietly(GetTownAmbienceVolume());
    }

    public static void UpdateTownMusicVolume(float volume) => SetTownMusicVolume(volume);

    public static void UpdateTownAmbienceVolume(float volume) => SetTownAmbienceVolume(volume);
}
