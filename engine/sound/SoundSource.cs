namespace Engine;

/// <summary>Plays clips from the place of its object. It does the same with and without a sound device.</summary>
public sealed class SoundSource : Component
{
    SoundClip? clip;
    float volume = 1,
        pitch = 1;
    bool loops;

    [NotCloned]
    Voice? voice;

    // Where it goes on when it plays again.
    [NotCloned]
    float rest;

    [NotCloned]
    bool isPaused;

    public SoundClip? Clip
    {
        get => clip;
        set
        {
            if (clip == value)
                return;
            Stop();
            clip = value;
        }
    }

    /// <summary>Its group; without one it plays at its own volume.</summary>
    public SoundBus? Bus { get; set; } = SoundBus.Master;

    /// <summary>From 0 to 1.</summary>
    public float Volume
    {
        get => volume;
        set => volume = Math.Clamp(value, 0, 1);
    }

    public bool IsMuted { get; set; }

    /// <summary>From 0, most important, to 256.</summary>
    public int Priority { get; set; } = 128;

    /// <summary>Takes one of the interface's 20 voices instead of the world's 40.</summary>
    public bool IsInterface { get; set; }

    public bool PlaysWhenActivated { get; set; }

    /// <summary>Starts anew at the end of the clip.</summary>
    public bool Loops
    {
        get => loops;
        set
        {
            loops = value;
            if (IsPlaying)
                voice!.Loops = value;
        }
    }

    /// <summary>Factor for speed and pitch alike.</summary>
    public float Pitch
    {
        get => pitch;
        set
        {
            voice?.Settle();
            pitch = Math.Max(0, value);
        }
    }

    /// <summary>0 sounds the same everywhere, 1 comes from its place.</summary>
    public float Blend { get; set; }

    /// <summary>Up to here it has its full volume; from there on half of it at twice the distance.</summary>
    public float NearDistance { get; set; } = 1;

    /// <summary>From here on it grows no softer.</summary>
    public float FarDistance { get; set; } = 500;

    public bool IsPlaying => voice is { IsOver: false };

    /// <summary>Seconds from the clip's start.</summary>
    public float Playhead
    {
        get => IsPlaying ? (float)voice!.Playhead : rest;
        set
        {
            if (IsPlaying)
                PlayFrom(value);
            else
                rest = value;
        }
    }

    /// <summary>From the start, or from where it was paused or its playhead was put. What it plays already begins anew.</summary>
    public void Play() => PlayFrom(IsPlaying ? 0 : rest);

    public void Stop()
    {
        if (voice != null)
            Voices.Stop(voice);
        (rest, isPaused) = (0, false);
    }

    public void Pause()
    {
        if (!IsPlaying)
            return;
        (rest, isPaused) = (Playhead, true);
        Voices.Stop(voice!);
    }

    /// <summary>Goes on after a pause.</summary>
    public void Resume()
    {
        if (isPaused)
            Play();
    }

    void PlayFrom(float seconds)
    {
        Stop();
        if (clip != null && IsRunning)
            voice = Voices.Start(this, clip, seconds, loops);
    }

    protected internal override void Activated()
    {
        if (PlaysWhenActivated)
            Play();
    }

    protected internal override void Deactivated() => Stop();

    internal void Forget() => voice = null;
}
