namespace Engine;

/// <summary>Plays clips at its object's position. It behaves the same with and without a sound device.</summary>
public sealed class SoundSource : Component
{
    SoundClip? clip;
    float volume = 1,
        pitch = 1;
    bool loops;

    [NotCloned]
    Voice? voice;

    // The position in seconds from which `Play` resumes.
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

    /// <summary>Restarts at the end of the clip.</summary>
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

    /// <summary>Seconds in which the sound dies away when it is stopped or paused, or its object goes. 0 only avoids a click.</summary>
    public float FadeOut { get; set; }

    /// <summary>From 0 (not positional) to 1 (panned and attenuated by its position).</summary>
    public float Blend { get; set; }

    /// <summary>The volume is full up to this distance, then halves with each doubling of the distance.</summary>
    public float NearDistance { get; set; } = 1;

    /// <summary>Beyond this distance the volume stops falling.</summary>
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

    /// <summary>Plays from the start, or from a paused or assigned playhead. Restarts if it is already playing.</summary>
    public void Play() => PlayFrom(IsPlaying ? 0 : rest);

    public void Stop()
    {
        if (voice != null)
            Voices.Stop(voice);
        rest = 0;
        isPaused = false;
    }

    public void Pause()
    {
        if (!IsPlaying)
            return;
        rest = Playhead;
        isPaused = true;
        Voices.Stop(voice!);
    }

    /// <summary>Continues after <c>Pause</c>.</summary>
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
