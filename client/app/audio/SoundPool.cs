using static SoundManager;

// A fixed set of reusable sound sources.
sealed class SoundPool
{
    // How much higher or lower a blow may be each time, so that none is the same as the last. What always sounds the same stays in tune.
    const float Variety = 0.05f;

    readonly SoundSource[] sources;

    public SoundPool(string name, int count, bool isInterface)
    {
        sources = new SoundSource[count];
        for (int i = 0; i < count; i++)
        {
            sources[i] = new()
            {
                IsInterface = isInterface,
                NearDistance = minDistanceForVolumeAttenuation,
                FarDistance = maxDistanceForVolumeAttenuation,
            };
            Root.Add(new SceneObject(name) { sources[i] });
        }
    }

    // The parent of all sources.
    public SceneObject Root { get; } = new("Sounds");

    // Without a position the source stays where it was.
    public SoundSource? Play(SoundClip clip, float volume, int priority, MIXER_GROUP group, bool spatialize, Vector3? position = null)
    {
        if (Take(priority) is not { } source)
            return null;
        source.Stop();
        if (position is { } there)
            source.Owner.Position = there;
        source.Clip = clip;
        source.Bus = GetMixerGroup(group);
        source.Loops = false;
        source.Volume = volume;
        source.Priority = priority;
        source.Blend = spatialize ? spatialBlend : 0;
        bool varies = clip.HasVariants && spatialize && !source.IsInterface && group != MIXER_GROUP.MUSIC;
        source.Pitch = varies ? 1 + Dice.Between(-Variety, Variety) : 1;
        source.Play();
        return source;
    }

    // An idle source, or else the first one playing a less important sound (a higher priority number).
    SoundSource? Take(int priority)
    {
        foreach (var source in sources)
            if (!source.IsPlaying)
                return source;
        foreach (var source in sources)
            if (source.Priority > priority)
                return source;
        return null;
    }

    // The seconds for which a clip can still be heard.
    public float RestOf(string clip)
    {
        float rest = 0;
        foreach (var source in sources)
            if (source is { IsPlaying: true, Volume: > 0 } && source.Clip!.Name == clip)
                rest = MathF.Max(rest, source.Clip.Length - source.Playhead);
        return rest;
    }

    public void Stop()
    {
        foreach (var source in sources)
            source.Stop();
    }
}
