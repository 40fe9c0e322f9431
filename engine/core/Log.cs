using System.Runtime.ExceptionServices;

namespace Engine;

/// <summary>The game's log: one line per entry on the standard output.</summary>
public static class Log
{
    static readonly Lock gate = new();
    static readonly HashSet<string> once = [];

    // What is remembered of the above. A server that invents endless names must not fill the memory with them.
    const int MostOnce = 1000,
        LongestOnce = 10_000;

    public static LogLevel Least { get; set; } = LogLevel.Info;

    /// <summary>Where the lines go; tests listen here.</summary>
    public static Action<LogLevel, string> Sink { get; set; } = Print;

    public static void Debug(string text) => Write(LogLevel.Debug, text);

    public static void Info(string text) => Write(LogLevel.Info, text);

    public static void Warning(string text) => Write(LogLevel.Warning, text);

    public static void Error(string text) => Write(LogLevel.Error, text);

    /// <summary>For warnings that would otherwise repeat every frame: a missing picture, an unknown animation.</summary>
    public static void WarnOnce(string text) => WriteOnce(LogLevel.Warning, text);

    /// <summary>For errors that would otherwise repeat every frame.</summary>
    public static void ErrorOnce(string text) => WriteOnce(LogLevel.Error, text);

    // Logs an exception only once, because it may recur every frame. A `ContentException` is rethrown and ends the game.
    internal static void Failure(object source, Exception error)
    {
        if (error is ContentException)
            ExceptionDispatchInfo.Throw(error);
        WriteOnce(LogLevel.Error, $"{source} failed: {error}");
    }

    internal static void Reset()
    {
        lock (gate)
            once.Clear();
    }

    static void WriteOnce(LogLevel level, string text)
    {
        if (text.Length > LongestOnce)
            text = text[..LongestOnce] + "…";
        lock (gate)
            if (once.Count >= MostOnce || !once.Add(text))
                return;
        Write(level, text);
    }

    static void Write(LogLevel level, string text)
    {
        if (level >= Least)
            Sink(level, text);
    }

    static void Print(LogLevel level, string text) => TryWrite(() => Console.Out, level >= LogLevel.Warning ? $"{level}: {text}" : text);

    // The game goes on without its log: the disk may be full, or the terminal gone.
    internal static void TryWrite(Func<TextWriter> output, string line)
    {
        lock (gate)
            try
            {
                output().WriteLine(line);
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException) { }
    }
}
