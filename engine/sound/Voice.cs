using Engine.Synthesis;

namespace Engine;

// A playing clip. Its playhead follows the game's real-time clock, with or without a sound device.
sealed class Voice
{
    // A sound at the side is still heard a little in the other ear.
    const float WidestPan = 0.85f;

    // The device's output latency in seconds.
    const double Lag = 0.1;

    SoundClip? clip;
    short[]? samples;
    float start;
    double length,
        offset,
        since;
    bool isWaiting;

    public SoundSource Source { get; private set; } = null!;

    // Counts up: the lowest is the oldest.
    public int Number { get; private set; }

    public bool Loops
    {
        get;
        set
        {
            Settle();
            field = value;
        }
    }

    // The position in seconds. It does not advance until the clip is synthesised.
    public double Playhead
    {
        get
        {
            double at = isWaiting ? offset : offset + (Time.ExactReal - since) * Source.Pitch;
            return Loops && at >= length ? at % length : at;
        }
    }

    public bool IsOver => !isWaiting && !Loops && Playhead >= length;

    // Over, and the device has played its end too.
    public bool IsSilent => IsOver && Playhead >= length + Lag * Source.Pitch;

    public void Begin(int number, SoundSource source, SoundClip newClip, float from, bool loops)
    {
        Number = number;
        Source = source;
        clip = newClip;
        start = from;
        offset = from;
        isWaiting = true;
        length = double.PositiveInfinity;
        Loops = loops;
        if (!clip.IsReady)
            clip.PrepareSoon();
        StartIfReady();
    }

    public void StartIfReady()
    {
        if (!isWaiting || !clip!.IsReady)
            return;
        isWaiting = false;
        since = Time.ExactReal;
        length = clip.Length;
        samples = clip.Samples;
    }

    // Releases the clip, so that a pooled voice does not keep it in memory.
    public void End()
    {
        clip = null;
        samples = null;
    }

    // Call before pitch or looping change, so that the playhead does not jump.
    public void Settle()
    {
        offset = Playhead;
        since = Time.ExactReal;
    }

    // Fills in the state for the mixer; false while the clip has no samples.
    public bool Describe(ref VoiceState state)
    {
        if (samples == null)
            return false;
        state = new()
        {
            Number = Number,
            Samples = samples,
            Start = (int)(start * Synth.Rate),
            Loops = Loops,
            Pitch = Source.Pitch,
            FadeOut = Source.FadeOut,
            Sides = SidesFor(Sound.Listener),
        };
        return true;
    }

    // The gains of left and right.
    Vector2 SidesFor(Vector2 listener)
    {
        float loudness = Source.IsMuted ? 0 : Source.Volume * (Source.Bus?.Level ?? 1);
        if (Source.Blend == 0)
            return new(loudness);
        var away = new Vector2(Source.Owner.X, Source.Owner.Y) - listener;
        float distance = Math.Max(away.Length(), Source.NearDistance),
            rollOff = Source.NearDistance / Math.Min(distance, Source.FarDistance);
        // as if heard from above the middle: the farther out, the more from the side
        float pan = away.X / (distance + Source.NearDistance) * WidestPan;
        return loudness * float.Lerp(1, rollOff, Source.Blend) * Mix.Sides(pan * Source.Blend);
    }
}
