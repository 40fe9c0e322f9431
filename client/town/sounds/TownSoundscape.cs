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
        var harbour = Source("harbour", 1);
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
            new SceneObject("harbour")
            {
                harbour,
                new JungleAudioHandler { sources = [harbour], defaultVolume = 0.3f },
            },
        };
    }

    static SceneObject Ambience(string clip) => Loop(clip, QuorvaleSound.SoundType.TownAmbience, 0.8f);

    static SceneObject Loop(string clip, QuorvaleSound.SoundType kind, float volume) =>
        new(clip)
        {
            Source(clip, volume),
            new QuorvaleSound { soundType = kind },
        };

    static SoundSource Source(string clip, float volume) =>
        new()
        {
            Clip = SoundClips.Find(clip),
            Volume = volume,
            Loops = true,
            PlaysWhenActivated = true,
        };
}
