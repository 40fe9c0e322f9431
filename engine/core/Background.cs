namespace Engine;

/// <summary>Work beside the main thread, the most urgent first. Results come back through <c>MainThread.Post</c>.</summary>
public static class Background
{
    // Bytes.
    const long MuchWaste = 100 << 20;

    static readonly PriorityQueue<(Action Work, TaskCompletionSource Done), (int Priority, long Number)> queue = new();
    static long count,
        allocatedAtSweep;
    static int workers;

    static int MostWorkers => Math.Clamp(Environment.ProcessorCount - 1, 1, 6);

    /// <summary>Lower priorities go first. The task ends when the work has ended, also when it failed; the log says why.</summary>
    public static Task Run(Action work, int priority = 0)
    {
        var done = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        lock (queue)
        {
            queue.Enqueue((work, done), (priority, count++));
            if (workers >= MostWorkers)
                return done.Task;
            workers++;
        }
        new Thread(WorkOff)
        {
            IsBackground = true,
            Name = "background",
            Priority = ThreadPriority.BelowNormal,
        }.Start();
        return done.Task;
    }

    /// <summary>Hands over on the main thread what it has made. The task ends after that, or when it has failed.</summary>
    public static Task Run<T>(Func<T> make, Action<T> take, int priority = 0)
    {
        var done = new TaskCompletionSource();
        Run(
            () =>
            {
                try
                {
                    var made = make();
                    MainThread.PostLoaded(() => take(made));
                }
                finally
                {
                    MainThread.PostLoaded(done.SetResult);
                }
            },
            priority
        );
        return done.Task;
    }

    static void WorkOff()
    {
        while (true)
        {
            (Action Work, TaskCompletionSource Done) next;
            lock (queue)
                if (!queue.TryDequeue(out next, out _))
                {
                    if (--workers == 0)
                        Sweep();
                    return;
                }
            try
            {
                next.Work();
            }
            catch (Exception error)
            {
                MainThread.Post(() => Log.Failure("Background work", error));
            }
            next.Done.SetResult();
        }
    }

    // Pictures and songs leave much behind, and steady frames allocate nothing that would ever make the collector come.
    static void Sweep()
    {
        if (!Host.Current.HasWindow || GC.GetTotalAllocatedBytes() < allocatedAtSweep + MuchWaste)
            return;
        allocatedAtSweep = GC.GetTotalAllocatedBytes();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
    }
}
