namespace Engine;

/// <summary>The severity of a log entry.</summary>
public enum LogLevel
{
    Debug,
    Info,
    Warning,
    Error,
}
