/// Tells developers which music plays, and lets them call the dragon's.
public sealed class MusicLoopDisplay : Component
{
    public required Label display;

    protected override void FirstStep()
    {
        if (!QuorvaleSettings.IsDevModeAccess())
            display.Owner.Destroy();
    }

    protected override void LateStep()
    {
        if (display.Exists() && BackgroundMusicHandler.instance is { } music)
            display.Text = music.IsDragonPlaying ? "Dragon" : music.State.ToString();
    }

    public void ChangeDragonMusic()
    {
        if (BackgroundMusicHandler.instance is not { } music)
            return;
        if (music.IsDragonPlaying)
            music.DragonKilled();
        else
            music.PlayDragon();
    }
}
