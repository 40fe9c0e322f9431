// The loops that play in the town.
static class TownSoundscape
{
    public static SceneObject Create()
    {
        var play = Music("play-menu");
        // Only the town's music is meant to be heard at first, so the other track starts switched
        // off.
        play.isEnabledOverride = false;
        var sounds = new TownSounds
        {
            townMusic = Music("town"),
            playMusic = play,
            nature = Ambience("nature"),
            village = Ambience("village"),
            harbour = Ambience("harbour", 0.3f),
            blacksmith = Ambience("blacksmith"),
            market = Ambience("market"),
        };
        // Each loop sits on a scene object of its own, so all seven are added here beside the
        // component that controls them.
        return new("Sounds")
        {
            sounds,
            sounds.townMusic.Owner,
            play.Owner,
            sounds.nature.Owner,
            sounds.village.Owner,
            sounds.harbour.Owner,
            sounds.blacksmith.Owner,
            sounds.market.Owner,
        };
    }

    // It waits for the fanfare of a match that the player has watched to its end.
    static QuorvaleSound Music(string clip)
    {
        var music = Loop(clip, QuorvaleSound.SoundType.TownMusic, 0.6f);
        // The delay is added only for a positive rest; at zero or below the music gets no delay
        // component.
        if (GameOver.RestOfFanfare is > 0 and var rest)
            music.Owner.Add(new DelayedAudioSource(rest));
        return music;
    }

    // `TownSounds` starts it.
    static QuorvaleSound Ambience(string clip, float volume = 0.8f)
    {
        var sound = Loop(clip, QuorvaleSound.SoundType.TownAmbience, volume);
        // TownSounds.ChangeAmbience starts only loops whose owner is inactive. A loop left active
        // here would skip that start, and with it the random playhead.
        sound.Owner.Active = false;
        return sound;
    }

    /// <summary>
    /// Returns the sound component rather than the object, which callers reach through Owner. The
    /// clip's name also names the scene object.
    /// </summary>
    static QuorvaleSound Loop(string clip, QuorvaleSound.SoundType kind, float volume) =>
        new SceneObject(clip)
        {
            new SoundSource
            {
                Clip = SoundClips.Find(clip),
                Volume = volume,
                Loops = true,
                PlaysWhenActivated = true,
            },
            new QuorvaleSound { soundType = kind },
        }.Find<QuorvaleSound>()!;
}
