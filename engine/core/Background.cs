namespace Engine;

/// <summary>Runs work on worker threads, most urgent first. Results are delivered on the main thread.</summary>
public static class Background
{
    // Bytes allocated since the last forced collection that justify another one.
    const long GarbageThreshold = 100 << 20;

    static readonly PriorityQueue<(Action Work, TaskCompletionSource Done), (int Priority, long Number)> queue = new();
    static long count,
        allocatedAtCollection;
    static int workers,
        idle;

    // Whether a worker is busy with a priority above 0, which nobody waits for yet. A second one would slow the frames down.
    static bool worksAhead;

    static int MostWorkers => Math.Clamp(Environment.ProcessorCount - 1, 1, 6);

    // Only the first entry matters, because those behind it are less urgent.
    static bool HasWork => queue.TryPeek(out _, out var order) && (order.Priority <= 0 || !worksAhead);

    /// <summary>Lower priorities run first, those above 0 one at a time. The task also completes when the work throws; the error is logged.</summary>
    public static Task Run(Action work, int priority = 0)
    {
        var done = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        lock (queue)
        {
            queue.Enqueue((work, done), (priority, count++));
            Monitor.Pulse(queue);
            if (idle >= queue.Count || workers == MostWorkers)
                return done.Task;
            workers++;
        }
        // it stays, because starting one holds its starter up for milliseconds
        new Thread(RunWorker)
        {
            IsBackground = true,
            Name = "background",
            Priority = ThreadPriority.BelowNormal,
        }.Start();
        return done.Task;
    }

    /// <summary>Runs <c>make</c> on a worker, then passes its result to <c>take</c> on the main thread.</summary>
    /// <remarks>The task completes after that, or when the work has failed.</remarks>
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

    static void RunWorker()
    {
        while (true)
        {
            var (work, done, isAhead) = AwaitWork();
            try
            {
                work();
            }
            catch (Exception error)
            {
                MainThread.Post(() => Log.Failure("Background work", error));
            }
            done.SetResult();
            if (isAhead)
                lock (queue)
                    worksAhead = false;
        }
    }

    static (Action Work, TaskCompletionSource Done, bool IsAhead) AwaitWork()
    {
        bool isLast;
        lock (queue)
        {
            if (HasWork)
                return Take();
            isLast = ++idle == workers;
        }
        if (isLast)
            CollectGarbage();
        lock (queue)
        {
            while (!HasWork)
                Monitor.Wait(queue);
            idle--;
            return Take();
        }
    }

    static (Action Work, TaskCompletionSource Done, bool IsAhead) Take()
    {
        queue.TryDequeue(out var next, out var order);
        bool isAhead = order.Priority > 0;
        if (isAhead)
            worksAhead = true;
        return (next.Work, next.Done, isAhead);
    }

    // Rasterising and synthesis leave a lot of garbage, and normal frames allocate too little to ever trigger a collection.
    static void CollectGarbage()
    {
        if (!Host.Current.HasWindow || GC.GetTotalAllocatedBytes() < allocatedAtCollection + GarbageThreshold)
            return;
        allocatedAtCollection = GC.GetTotalAllocatedBytes();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
    }
}
