using static SoundManager;

// Sources that are made once and used again and again.
sealed class SoundPool
{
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
            Place.Add(new SceneObject(name) { sources[i] });
        }
    }

    // All sources are below it.
    public SceneObject Place { get; } = new("Sounds");

    // Without a position it sounds where the source was before.
    public SoundSource? Play(SoundClip clip, float volume, int priority, MIXER_GROUP group, bool spatialize, Vector3? position = null)
    {
        if (Take(priority) is not { } source)
            return null;
        source.Stop();
        if (position is { } there)
            source.Owner.Position = there;
        (source.Clip, source.Bus, source.Loops) = (clip, GetMixerGroup(group), false);
        (source.Volume, source.Priority, source.Blend) = (volume, priority, spatialize ? spatialBlend : 0);
        source.Play();
        return source;
    }

    // One that is idle, else the first that plays something less important.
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

    public void Stop()
    {
        foreach (var source in sources)
            source.Stop();
    }
}
