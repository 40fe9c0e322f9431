namespace Engine;

// All running sequences, in the order in which they started.
static class Sequences
{
    static readonly List<Sequence> running = [];

    public static Sequence Start(Component owner, IEnumerator<Wait> steps)
    {
        var sequence = new Sequence(owner, steps);
        if (owner.IsDestroyed)
        {
            sequence.Stop();
            return sequence;
        }
        running.Add(sequence);
        sequence.Continue();
        return sequence;
    }

    // Continues all whose wait ends at this point of the frame.
    public static void Run(Wait.Kind point)
    {
        int count = running.Count; // sequences started during this loop have already run their first step
        for (int i = 0; i < count; i++)
            running[i].Reach(point);
        if (point == Wait.Kind.Frame)
            running.RemoveAll(s => !s.IsRunning);
    }

    public static void StopAll(Component owner)
    {
        for (int i = 0; i < running.Count; i++) // a clean-up may start others
            if (running[i].Owner == owner)
                running[i].Stop();
    }

    public static void Clear()
    {
        for (int i = 0; i < running.Count; i++)
            running[i].Stop();
        running.Clear();
    }
}
