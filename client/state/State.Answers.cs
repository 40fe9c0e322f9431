namespace Quorvale;

// Builds the callbacks that filter the server's answers and store them.
public static partial class State
{
    // Calls `handle` unless the answer is null or the state was cleared since the request.
    static Action<T?> IfCurrent<T>(Action<T> handle)
        where T : class?
    {
        int generationAtRequest = generation;
        return answer =>
        {
            if (answer != null && generationAtRequest == generation)
                handle(answer);
        };
    }

    // Like `IfCurrent`, and also drops the answer if the poller has sent a newer request.
    static Action<T?> IfLatest<T>(StatePoller<T> poller, Action<T> handle)
        where T : class?
    {
        int request = poller.RequestNumber();
        return IfCurrent<T>(answer =>
        {
            if (poller.IsLatestRequest(request))
                handle(answer);
        });
    }

    static Action<T?> Store<T>(StatePoller<T> poller, Event? loaded = null)
        where T : class? =>
        IfCurrent<T>(answer =>
        {
            poller.Set(answer);
            if (loaded is { } e)
                Tracker.TrackOnce(e);
        });

    static void LogFailure(int statusCode, string message) => Log.Error(message);
}
