// Plays while connecting to a match and fades out once the match or the town has loaded.
public sealed class ConnectToGameMusic : Component
{
    public required SoundSource source;

    // As loud as the match's own music will be.
    const float Loudness = 0.35f;

    bool isDestroying;

    public static SceneObject Create()
    {
        var source = new SoundSource
        {
            Clip = SoundClips.Find("connecting"),
            Bus = SoundBus.Music,
            Loops = true,
            PlaysWhenActivated = true,
            Volume = Loudness * QuorvaleSettings.GetMusicVolume(),
        };
        return new("Connect Music")
        {
            source,
            new ConnectToGameMusic { source = source },
        };
    }

    protected override void Created() => Owner.KeepOverScenes();

    protected override void SceneLoaded(string scene) => isDestroying |= scene is "Game" or "Town";

    protected override void Step()
    {
        if (!isDestroying)
            return;
        source.Volume *= 1 - MathF.Min(Time.RealStep, 1 / 60f);
        if (source.Volume < 0.05f)
            Owner.Destroy();
    }
}
