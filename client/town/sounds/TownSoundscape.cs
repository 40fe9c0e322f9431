// The loops that play in the town.
static class TownSoundscape
{
    public static SceneObject Create()
    {
        var town = Loop("town", QuorvaleSound.SoundType.TownMusic, 0.6f);
        var play = Loop("play-menu", QuorvaleSound.SoundType.TownMusic, 0.6f);
        play.Find<QuorvaleSound>()!.isEnabledOverride = false;
        var nature = Ambience("nature");
        var village = Ambience("village");
        var blacksmith = Ambience("blacksmith");
        var market = Ambience("market");
        return new("Sounds")
        {
            new TownSounds
            {
                townMusic = town.Find<QuorvaleSound>()!,
                playMusic = play.Find<QuorvaleSound>()!,
                nature = nature,
                village = village,
                blacksmith = blacksmith,
                market = market,
            },
            town,
            play,
            nature,
            village,
            blacksmith,
            market,
            Loop("harbour", QuorvaleSound.SoundType.TownAmbience, 0.3f),
        };
    }

    static SceneObject Ambience(string clip) => Loop(clip, QuorvaleSound.SoundType.TownAmbience, 0.8f);

    static SceneObject Loop(string clip, QuorvaleSound.SoundType kind, float volume) =>
        new(clip)
        {
            new SoundSource
            {
                Clip = SoundClips.Find(clip),
                Volume = volume,
                Loops = true,
                PlaysWhenActivated = true,
            },
            new QuorvaleSound { soundType = kind },
        };
}
