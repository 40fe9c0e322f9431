// Plays after a match until the player is in the town again.
static class RewardMusic
{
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
            new QuorvaleMusic(),
            new DelayedAudioSource(GameOver.RestOfFanfare),
            new ConnectToGameMusic { source = source },
        };
    }
}
