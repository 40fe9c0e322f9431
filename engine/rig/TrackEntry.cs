namespace Engine;

/// <summary>An animation that was put on a track of a figure, playing or waiting for its turn.</summary>
public sealed class TrackEntry
{
    // Each loop that is played through within a frame raises its events, so there must not be endlessly many.
    const float Fastest = 100;

    double time;

    internal TrackEntry(RigAnimation? animation, bool loops)
    {
        Animation = animation;
        Loops = loops;
        AnimationEnd = animation?.Duration ?? 0;
    }

    /// <summary>Null for the empty animation, which only fades out the previous one.</summary>
    public RigAnimation? Animation { get; }
    public string Name => Animation?.Name ?? "";
    public bool Loops { get; set; }

    /// <summary>How fast it plays, from 0 to 100. What is not a number, such as the pace of a figure without size, stops it.</summary>
    public float TimeScale
    {
        get;
        set => field = float.IsFinite(value) ? Math.Clamp(value, 0, Fastest) : 0;
    } = 1;

    /// <summary>The weight of its movement, from 0 to 1.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>Seconds of blending from the track's previous pose.</summary>
    public float MixDuration { get; set; } = 0.1f;

    /// <summary>How much of the animation is played, in its own seconds.</summary>
    public float AnimationEnd { get; set; }

    /// <summary>Scaled seconds since its start, over all loops. Events skipped by setting it are not raised.</summary>
    public double Time
    {
        get => time;
        set
        {
            time = value;
            IsFresh = true;
        }
    }

    /// <summary>The playback position within the animation.</summary>
    public float AnimationTime => (float)(Loops ? time % Length : Math.Min(time, Length));

    /// <summary>Has been played to its end, at least once if it loops.</summary>
    public bool IsComplete => time >= Length;

    // When it starts, in the time of the previous entry.
    internal double StartsAt { get; init; }

    // Events at exactly the current time have not been raised yet.
    internal bool IsFresh { get; private set; } = true;

    internal double Length => Math.Max(AnimationEnd, 0.001);

    // The end of the current loop.
    internal double NextEnd => Loops ? Length * (Math.Floor(time / Length) + 1) : Length;

    // Advances the time and collects the events passed, for every loop.
    internal void Pass(double seconds, List<(TrackEntry Entry, string? Event)> events)
    {
        double before = time,
            length = Length;
        bool wasFresh = IsFresh;
        time += seconds;
        IsFresh = false;
        if (Animation == null)
            return;
        // start one loop early, because rounding may leave the time just short of a loop's end
        double round = Loops ? Math.Max(0, Math.Floor(before / length) - 1) : 0;
        do
        {
            double start = round * length;
            foreach (var (at, name) in Animation.Events)
                if (at <= AnimationEnd && Passes(start + at))
                    events.Add((this, name));
            if (Passes(start + length))
                events.Add((this, null));
            round++;
        } while (Loops && round * length <= time);

        bool Passes(double moment) => (moment > before || wasFresh && moment == before) && moment <= time;
    }
}
