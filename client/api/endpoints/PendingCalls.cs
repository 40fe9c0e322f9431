namespace Quorvale.Api;

/// <summary>Tells when the requests that an action made have all ended, whichever callbacks they were given.</summary>
sealed class PendingCalls(Action ended)
{
    static PendingCalls? current;

    // The action counts as one while it runs, so that one without requests ends too.
    int open = 1;

    /// <summary>Runs <c>send</c>, and later <c>ended</c>: just before the callback of the last of its requests.</summary>
    public static void Track(Action send, Action ended)
    {
        var outer = current;
        var calls = current = new PendingCalls(ended);
        try
        {
            send();
        }
        finally
        {
            current = outer;
            calls.EndOne();
        }
    }

    // A request is being sent. Returns what to call when it has ended, or nothing while nobody tracks.
    public static Action? BeginOne()
    {
        if (current == null)
            return null;
        current.open++;
        return current.EndOne;
    }

    void EndOne()
    {
        if (--open == 0)
            ended();
    }
}
