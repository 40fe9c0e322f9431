namespace Engine;

// A queue of animations that play one after another on a figure.
sealed class Track
{
    readonly RigModel model;
    readonly bool isFirst;
    readonly List<TrackEntry> queue = [];

    // The track's offsets from the rest pose, and their difference from the previous pose when the current entry started.
    float[] moves,
        jump;
    double mixed;
    bool isNew,
        hasShown;

    public Track(RigModel model, bool isFirst)
    {
        this.model = model;
        this.isFirst = isFirst;
        moves = new float[model.Channels];
        jump = new float[model.Channels];
        Clear();
    }

    public TrackEntry? Current { get; private set; }

    public TrackEntry Set(TrackEntry entry)
    {
        queue.Clear();
        Start(entry);
        return entry;
    }

    // A delay of 0 starts it at the end of the previous entry.
    public TrackEntry Queue(RigAnimation? animation, bool loops, float delay)
    {
        var last = queue.Count > 0 ? queue[^1] : Current;
        var entry = new TrackEntry(animation, loops) { StartsAt = delay > 0 ? delay : last?.NextEnd ?? 0 };
        if (last == null)
            Start(entry);
        else
            queue.Add(entry);
        return entry;
    }

    void Start(TrackEntry entry)
    {
        Current = entry;
        mixed = 0;
        isNew = true;
    }

    public void Clear()
    {
        queue.Clear();
        Current = null;
        hasShown = !isFirst; // the figure's very first animation has nothing to blend from
        Array.Clear(moves);
    }

    public void Advance(double seconds, List<(TrackEntry, string?)> events)
    {
        if (Current == null)
            return;
        while (queue.Count > 0 && Current.Time + seconds * Current.TimeScale >= queue[0].StartsAt)
        {
            double left = Math.Max(0, queue[0].StartsAt - Current.Time);
            Current.Pass(left, events);
            if (left > 0)
                seconds -= left / Current.TimeScale;
            Start(queue[0]);
            queue.RemoveAt(0);
        }
        Current.Pass(seconds * Current.TimeScale, events);
        mixed += seconds;
        if (Current.Animation == null && mixed >= Current.MixDuration && queue.Count == 0)
        {
            Current = null; // it has faded
            Array.Clear(moves);
        }
    }

    // Adds the track's movement to a pose, and puts the parts that it shows into the slots.
    public void AddTo(Span<float> pose, Span<int> parts)
    {
        if (Current == null)
            return;
        if (isNew)
            (moves, jump) = (jump, moves);
        Array.Clear(moves);
        if (Current.Animation is { } animation)
            Sample(animation, parts);
        if (isNew)
            Measure();
        float left = 1 - (float)mixed / Current.MixDuration;
        if (left > 0)
            for (int i = 0; i < moves.Length; i++)
                moves[i] += jump[i] * left;
        for (int i = 0; i < moves.Length; i++)
            pose[i] += moves[i];
    }

    void Sample(RigAnimation animation, Span<int> parts)
    {
        float time = Current!.AnimationTime;
        foreach (ref readonly var curve in animation.Curves.AsSpan())
            moves[curve.Channel] = curve.At(time) * Current.Alpha;
        foreach (ref readonly var slot in animation.Parts.AsSpan())
            if (slot.At(time) is { } part)
                parts[slot.Slot] = part;
    }

    // Computes the difference between the previous pose and the new one, which is then faded out. Angles take the shorter way.
    void Measure()
    {
        isNew = false;
        for (int i = 0; i < jump.Length; i++)
            jump[i] = hasShown ? jump[i] - moves[i] : 0;
        for (int i = 0; i < model.Joints.Length; i++)
            jump[i * RigModel.BoneChannels] = MathF.IEEERemainder(jump[i * RigModel.BoneChannels], 360);
        hasShown = true;
    }
}
