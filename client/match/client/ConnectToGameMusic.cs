// Plays while connecting to a match and fades out once the match or the town has loaded.
public sealed class ConnectToGameMusic : Component
{
    public required SoundSource source;

    // As loud as the match's own music will be.
    const float Loudness = 0.35f;

    // After a longer frame the fade goes on as if it had taken so long, because a scene that has just loaded causes some.
    const float LongestStep = 0.1f;

    const string Track = "connecting";

    bool isDestroying;

    // Makes the music while the player still chooses a match.
    public static void Prepare() => SoundClips.Find(Track)?.Prepare(priority: 1);

    public static SceneObject Create()
    {
        var source = new SoundSource
        {
            Clip = SoundClips.Find(Track),
            Bus = SoundBus.Music,
            Loops = true,
            PlaysWhenActivated = true,
            Volume = Loudness * QuorvaleSettings.GetMusicVolume(),
        };
        return new("Connect Music")
        {
            source,
            new QuorvaleMusic(),
            new ConnectToGameMusic { source = source },
        };
    }

    protected override void Created() => Owner.KeepOverScenes();

    protected override void SceneLoaded(string scene) => isDestroying |= scene is "Game" or "Town";

    protected override void Step()
    {
        if (!isDestroying)
            return;
        source.Volume *= 1 - MathF.Min(Time.RealStep, LongestStep);
        if (source.Volume < 0.05f)
            Owner.Destroy();
    }
}
