// Shows developers which track is playing, and lets them toggle the dragon track.
public sealed class MusicLoopDisplay : Component
{
    public required Label display;
    public bool showInDevMode = true;

    public static SceneObject Create(Place place)
    {
        // The text stays empty until `LateStep` writes the track's name into it.
        var button = Buttons.Second("", place, icon: "music");
        var music = new MusicLoopDisplay { display = button.Label };
        button.Button.Action = music.ChangeDragonMusic;
        button.Add(music);
        return button;
    }

    protected override void FirstStep()
    {
        if (!showInDevMode || !QuorvaleSettings.IsDevModeAccess())
            display.Owner.Destroy();
    }

    protected override void LateStep()
    {
        // `FirstStep` may have destroyed the label. The dragon is checked first because
        // `musicState` keeps the interrupted track's state.
        if (display.Exists() && BackgroundMusicHandler.instance is { } music)
            display.Text = music.IsDragonPlaying ? "Dragon" : music.musicState.ToString();
    }

    public void ChangeDragonMusic()
    {
        if (BackgroundMusicHandler.instance is not { } music)
            return;
        // These are the match's own calls, with their side effects: stopping also plays the roar
        // and cymbal, and starting before `LateGame` moves the music there for good.
        if (music.IsDragonPlaying)
            music.DragonKilled();
        else
            music.PlayDragon();
    }
}
