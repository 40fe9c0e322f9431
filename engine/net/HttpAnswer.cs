namespace Engine;

/// <summary>How a request ended.</summary>
public enum HttpEnd
{
    /// <summary>An answer arrived, whatever its status.</summary>
    Finished,
    Error,
    Aborted,
    ConnectionTimedOut,
    TimedOut,
}

/// <summary>Status and text belong to an answer, the error to a request that failed.</summary>
public readonly record struct HttpAnswer(HttpEnd End, int Status = 0, string Text = "", Exception? Error = null);
