// Plays after a match until the player is in the town again.
static class RewardMusic
{
    // Seconds until the fanfare of victory or defeat, which began in the match, has died away.
    const float FanfareRest = 5;

    public static SceneObject Create()
    {
        var source = new SoundSource
        {
            Clip = SoundClips.Find("play-menu"),
            Bus = SoundBus.Music,
            Loops = true,
            PlaysWhenActivated = true,
            Volume = 0.6f * QuorvaleSettings.GetTownMusicVolume(),
        };
        return new("Reward music")
        {
            source,
            new DelayedAudioSource(FanfareRest),
            new ConnectToGameMusic { source = source },
        };
    }
}
