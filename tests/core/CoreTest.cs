namespace Tests;

// A fresh world on a clock that the test turns, and what the log says meanwhile.
public abstract class CoreTest : IDisposable
{
    protected readonly HeadlessHost host = FreshGame.Start();
    protected readonly List<string> errors = [];
    readonly Action<LogLevel, string> sink = Log.Sink;

    protected CoreTest()
    {
        Probe.Diary.Clear();
        Log.Sink = (level, text) =>
        {
            if (level >= LogLevel.Warning)
                errors.Add(text);
        };
    }

    public virtual void Dispose() => Log.Sink = sink;
}
