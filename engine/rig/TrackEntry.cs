namespace Engine;

/// <summary>An animation that was put on a track of a figure, playing or waiting for its turn.</summary>
public sealed class TrackEntry
{
    double time;

    internal TrackEntry(RigAnimation? animation, bool loops)
    {
        Animation = animation;
        Loops = loops;
        AnimationEnd = animation?.Duration ?? 0;
    }

    /// <summary>Absent for the empty animation, which only lets the one before it fade.</summary>
    public RigAnimation? Animation { get; }
    public string Name => Animation?.Name ?? "";
    public bool Loops { get; set; }
    public float TimeScale { get; set; } = 1;

    /// <summary>How much of its movement is seen.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>Seconds in which the figure glides from what the track showed before.</summary>
    public float MixDuration { get; set; } = 0.1f;

    /// <summary>The part of the animation that is played, in its own seconds.</summary>
    public float AnimationStart { get; set; }
    public float AnimationEnd { get; set; }

    /// <summary>Seconds since its start, as its time scale lets them pass; rounds add up. What is skipped by setting it raises no events.</summary>
    public double Time
    {
        get => time;
        set => (time, IsFresh) = (value, true);
    }

    /// <summary>The place within the animation.</summary>
    public float AnimationTime => AnimationStart + (float)(Loops ? time % Length : Math.Min(time, Length));

    /// <summary>Has been played to its end, at least once if it loops.</summary>
    public bool IsComplete => time >= Length;

    // When it takes over, in the time of the one before it.
    internal double Turn { get; init; }

    // What happens at exactly this time has still to be told.
    internal bool IsFresh { get; private set; } = true;

    internal double Length => Math.Max(AnimationEnd - AnimationStart, 0.001);

    // The end of the round that it plays.
    internal double NextEnd => Loops ? Length * (Math.Floor(time / Length) + 1) : Length;

    // Lets time pass and notes the events of that time, each round anew.
    internal void Pass(double seconds, List<(TrackEntry Entry, string? Event)> news)
    {
        double before = time,
            length = Length;
        bool wasFresh = IsFresh;
        time += seconds;
        IsFresh = false;
        if (Animation == null)
            return;
        // one round more than needed, since a sum may fall just short of an end
        double round = Loops ? Math.Max(0, Math.Floor(before / length) - 1) : 0;
        do
        {
            double start = round * length;
            foreach (var (at, name) in Animation.Events)
                if (at >= AnimationStart && at <= AnimationEnd && Passes(start + at - AnimationStart))
                    news.Add((this, name));
            if (Passes(start + length))
                news.Add((this, null));
            round++;
        } while (Loops && round * length <= time);

        bool Passes(double moment) => (moment > before || wasFresh && moment == before) && moment <= time;
    }
}
