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
