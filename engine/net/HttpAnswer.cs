namespace Engine;

/// How a request ended.
public enum HttpEnd
{
    /// An answer arrived, whatever its status.
    Finished,
    Error,
    Aborted,
    ConnectionTimedOut,
    TimedOut,
}

/// Status and text belong to an answer, the error to a request that failed.
public readonly record struct HttpAnswer(HttpEnd End, int Status = 0, string Text = "", Exception? Error = null);
