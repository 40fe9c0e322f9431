// The splash jingle. It keeps playing while the game loads and fades out in the town.
sealed class Jingle : Component
{
    public static void Play() =>
        Background.Run(() =>
        {
            var clip = SoundClips.Find("splash-jingle"); // waits until all recipes have been read
            MainThread.Post(() => Create(clip).Spawn());
        });

    static SceneObject Create(SoundClip? clip) =>
        new("Jingle")
        {
            new SoundSource
            {
                Clip = clip,
                Bus = SoundBus.Music,
                Volume = QuorvaleSettings.GetMusicVolume(),
                PlaysWhenActivated = true,
            },
            new FadeOutSound(),
            new Jingle(),
        };

    protected override void Created() => Owner.KeepOverScenes();

    protected override void SceneLoaded(string scene)
    {
        if (scene == "Town")
            Owner.Find<FadeOutSound>()!.StartFadeOut();
    }
}
