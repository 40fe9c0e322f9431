using Engine.Synthesis;

namespace Engine;

// A clip that sounds. It goes on by the game's real clock, whether anybody hears it or not.
sealed class Voice
{
    // A sound at the side is still heard a little in the other ear.
    const float WidestPan = 0.7f;

    // The device plays some hundredths of a second later than the game thinks.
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

    // Where the clip has arrived, in seconds. It stays at its start until the clip is made.
    public double Playhead
    {
        get
        {
            double at = isWaiting ? offset : offset + (Time.ExactReal - since) * Source.Pitch;
            return Loops && at >= length ? at % length : at;
        }
    }

    public bool IsOver => !isWaiting && !Loops && Playhead >= length;

    // Also in the loudspeakers.
    public bool IsSilent => IsOver && Playhead >= length + Lag * Source.Pitch;

    public void Begin(int number, SoundSource source, SoundClip newClip, float from, bool loops)
    {
        (Number, Source, clip) = (number, source, newClip);
        (start, offset, isWaiting, length) = (from, from, true, double.PositiveInfinity);
        Loops = loops;
        if (!clip.IsReady)
            clip.PrepareSoon();
        StartIfReady();
    }

    public void StartIfReady()
    {
        if (!isWaiting || !clip!.IsReady)
            return;
        (isWaiting, since) = (false, Time.ExactReal);
        (length, samples) = (clip.Length, clip.Samples);
    }

    // Keeps no clip in memory while it is not used.
    public void End() => (clip, samples) = (null, null);

    // Before pitch or repeating change: what was played so far stays as it was.
    public void Settle() => (offset, since) = (Playhead, Time.ExactReal);

    // What the mixer has to know; false while there is nothing to hear.
    public bool Describe(ref Heard heard)
    {
        if (samples == null)
            return false;
        heard = new()
        {
            Number = Number,
            Samples = samples,
            Start = (int)(start * Synth.Rate),
            Loops = Loops,
            Pitch = Source.Pitch,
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
        return loudness * float.Lerp(1, rollOff, Source.Blend) * Mix.Sides(away.X / distance * Source.Blend * WidestPan);
    }
}
