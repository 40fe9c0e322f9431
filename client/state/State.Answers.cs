using Quorvale.Analytics;

namespace Quorvale;

// Which answers count, and where they go.
public static partial class State
{
    // Passes an answer on, unless it is empty or the account was left since the request.
    static Action<T?> Fresh<T>(Action<T> take)
        where T : class?
    {
        int asked = clears;
        return answer =>
        {
            if (answer != null && asked == clears)
                take(answer);
        };
    }

    // The same for a holder whose late answers must not win.
    static Action<T?> Latest<T>(StatePoller<T> holder, Action<T> take)
        where T : class?
    {
        int request = holder.RequestNumber();
        return Fresh<T>(answer =>
        {
            if (holder.IsLatestRequest(request))
                take(answer);
        });
    }

    static Action<T?> Store<T>(StatePoller<T> holder, Event? loaded = null)
        where T : class? =>
        Fresh<T>(answer =>
        {
            holder.Set(answer);
            if (loaded is { } e)
                Tracker.TrackOnce(e);
        });

    static void LogFailure(int statusCode, string message) => Log.Error(message);
}
