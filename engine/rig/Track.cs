namespace Engine;

// One of the lanes on which a figure's animations follow each other.
sealed class Track
{
    readonly RigModel model;
    readonly bool isFirst;
    readonly List<TrackEntry> queue = [];

    // What it adds to the pose at rest, and how far that was from the last when the current entry took over.
    float[] moves,
        jump;
    double mixed;
    bool isNew,
        hasShown;

    public Track(RigModel model, bool isFirst)
    {
        (this.model, this.isFirst) = (model, isFirst);
        (moves, jump) = (new float[model.Channels], new float[model.Channels]);
        Clear();
    }

    public TrackEntry? Current { get; private set; }

    public TrackEntry Set(TrackEntry entry)
    {
        queue.Clear();
        Start(entry);
        return entry;
    }

    // A turn of 0 means the end of the one before.
    public TrackEntry Queue(RigAnimation? animation, bool loops, float delay)
    {
        var last = queue.Count > 0 ? queue[^1] : Current;
        var entry = new TrackEntry(animation, loops) { Turn = delay > 0 ? delay : last?.NextEnd ?? 0 };
        if (last == null)
            Start(entry);
        else
            queue.Add(entry);
        return entry;
    }

    void Start(TrackEntry entry) => (Current, mixed, isNew) = (entry, 0, true);

    public void Clear()
    {
        queue.Clear();
        Current = null;
        hasShown = !isFirst; // the figure's very first animation has nothing to glide from
        Array.Clear(moves);
    }

    public void Advance(double seconds, List<(TrackEntry, string?)> news)
    {
        if (Current == null)
            return;
        while (queue.Count > 0 && Current.Time + seconds * Current.TimeScale >= queue[0].Turn)
        {
            double left = Math.Max(0, queue[0].Turn - Current.Time);
            Current.Pass(left, news);
            if (left > 0)
                seconds -= left / Current.TimeScale;
            Start(queue[0]);
            queue.RemoveAt(0);
        }
        Current.Pass(seconds * Current.TimeScale, news);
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

    // Takes the new pose off the last one; what remains fades, angles the shorter way.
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
