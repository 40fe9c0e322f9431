using System.Collections.Concurrent;

namespace Engine;

/// <summary>Queues callbacks from other threads; they run on the main thread at the start of the next frame.</summary>
public static class MainThread
{
    static readonly ConcurrentQueue<Action> queue = new(),
        loaded = new();

    public static void Post(Action action) => queue.Enqueue(action);

    // For loaded assets: these callbacks get only a limited share of each frame (see `Scenes.BackgroundPriority`).
    internal static void PostLoaded(Action action) => loaded.Enqueue(action);

    internal static void Run()
    {
        for (int left = queue.Count; left > 0 && queue.TryDequeue(out var action); left--)
            Run(action);
        long end = Time.Ticks + (long)(Time.RealStep * Scenes.BackgroundShare * TimeSpan.TicksPerSecond);
        while (Time.Ticks <= end && loaded.TryDequeue(out var action))
            Run(action);
    }

    // An exception in one callback must not stop the others.
    static void Run(Action action)
    {
        try
        {
            action();
        }
        catch (Exception error)
        {
            Log.Failure("A handler of background work", error);
        }
    }

    internal static void Clear()
    {
        queue.Clear();
        loaded.Clear();
    }
}
