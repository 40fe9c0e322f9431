namespace Engine;

/// A running sequence of steps.
public sealed class Sequence
{
    internal readonly Component owner;
    internal readonly IEnumerator<Wait> steps;
    internal Wait wait;
    internal double due;
    internal bool isStepping,
        isStopped;

    internal Sequence(Component owner, IEnumerator<Wait> steps) => (this.owner, this.steps) = (owner, steps);

    public bool IsRunning => !isStopped;

    /// Ends it early; its `finally` parts run.
    public void Stop()
    {
        if (isStopped)
            return;
        isStopped = true;
        if (!isStepping)
            steps.Dispose();
    }
}

static class Sequences
{
    static readonly List<Sequence> running = [];

    public static Sequence Start(Component owner, IEnumerator<Wait> steps)
    {
        var sequence = new Sequence(owner, steps);
        if (owner.IsDestroyed)
            sequence.Stop();
        else
            Continue(sequence);
        if (sequence.IsRunning)
            running.Add(sequence);
        return sequence;
    }

    /// Continues all whose wait ends at this point of the frame.
    public static void Run(Wait.Kind point)
    {
        int count = running.Count; // what starts now has already run its first step
        for (int i = 0; i < count; i++)
        {
            var sequence = running[i];
            if (sequence.IsRunning && IsOver(sequence, point))
                Continue(sequence);
        }
        if (point == Wait.Kind.Frame)
            running.RemoveAll(s => s.isStopped);
    }

    public static void StopAll(Component owner)
    {
        for (int i = 0; i < running.Count; i++) // a clean-up may start others
            if (running[i].owner == owner)
                running[i].Stop();
    }

    public static void Clear()
    {
        for (int i = 0; i < running.Count; i++)
            running[i].Stop();
        running.Clear();
    }

    static bool IsOver(Sequence sequence, Wait.Kind point) =>
        point switch
        {
            Wait.Kind.Frame => sequence.wait.kind switch
            {
                Wait.Kind.Frame => true,
                Wait.Kind.Seconds => Time.Exact >= sequence.due,
                Wait.Kind.RealSeconds => Time.ExactReal >= sequence.due,
                Wait.Kind.Until => ((Func<bool>)sequence.wait.subject!)(),
                Wait.Kind.Sequence => !((Sequence)sequence.wait.subject!).IsRunning,
                _ => false,
            },
            _ => sequence.wait.kind == point,
        };

    static void Continue(Sequence sequence)
    {
        sequence.isStepping = true;
        bool goesOn = false;
        try
        {
            goesOn = sequence.steps.MoveNext();
        }
        catch (Exception error)
        {
            Log.Error($"A sequence of {sequence.owner} failed: {error}");
        }
        sequence.isStepping = false;
        if (!goesOn || sequence.isStopped)
        {
            sequence.isStopped = true;
            sequence.steps.Dispose();
            return;
        }
        sequence.wait = sequence.steps.Current;
        sequence.due = sequence.wait.seconds + (sequence.wait.kind == Wait.Kind.RealSeconds ? Time.ExactReal : Time.Exact);
    }
}
