using System.Collections.Concurrent;

namespace Engine;

/// <summary>Work finished in the background hands its results over here; they run at the start of the next frame.</summary>
public static class MainThread
{
    static readonly ConcurrentQueue<Action> queue = new(),
        loaded = new();

    public static void Post(Action action) => queue.Enqueue(action);

    // For pictures and the like: while a scene is loaded in the background, they get no more than their share of a frame.
    internal static void PostLoaded(Action action) => loaded.Enqueue(action);

    internal static void Run()
    {
        for (int left = queue.Count; left > 0 && queue.TryDequeue(out var action); left--)
            Run(action);
        long end = Time.Ticks + (long)(Time.RealStep * Scenes.BackgroundShare * TimeSpan.TicksPerSecond);
        while (Time.Ticks <= end && loaded.TryDequeue(out var action))
            Run(action);
    }

    // An error ends only the handler that raised it.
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
