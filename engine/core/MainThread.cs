using System.Collections.Concurrent;

namespace Engine;

/// Work finished in the background hands its results over here; they run at the start of the next frame.
public static class MainThread
{
    static readonly ConcurrentQueue<Action> queue = new();

    public static void Post(Action action) => queue.Enqueue(action);

    /// Runs what has been posted so far. An error ends only the handler that raised it.
    internal static void Run()
    {
        for (int left = queue.Count; left > 0 && queue.TryDequeue(out var action); left--)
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
    }

    internal static void Clear() => queue.Clear();
}
