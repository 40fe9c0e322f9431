namespace Tests;

// A fresh world whose clock the test advances. Logged warnings and errors are collected in `errors`.
public abstract class CoreTest : IDisposable
{
    protected readonly HeadlessHost host = FreshGame.Start();
    protected readonly List<string> errors = [];
    readonly Action<LogLevel, string> sink = Log.Sink;

    protected CoreTest()
    {
        Probe.Trace.Clear();
        Log.Sink = (level, text) =>
        {
            if (level >= LogLevel.Warning)
                errors.Add(text);
        };
    }

    public virtual void Dispose() => Log.Sink = sink;
}
