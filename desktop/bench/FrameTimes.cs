using System.Diagnostics;

namespace Quorvale.Desktop;

// What every frame of a run has cost: steps and submission on the game's own thread. Nothing is left out, so that hitches show.
sealed class FrameTimes
{
    const double Slow = 0.999;

    // Linux tells here for how many nanoseconds a thread was ready to run, but other programs had the cores.
    const string Scheduling = "/proc/thread-self/schedstat";

    static readonly bool knowsWaits = File.Exists(Scheduling);

    readonly List<double> milliseconds = [];
    readonly List<long> bytes = [];

    // The mean time, with all hitches, and the bytes of a steady frame.
    public Cost Cost => new(milliseconds.Average(), Bench.Median(bytes.Select(count => (double)count)));

    public double Longest => milliseconds.Max();

    // One of a thousand frames takes longer.
    public double SlowFrame => milliseconds.Order().ElementAt((int)(Slow * (milliseconds.Count - 1)));

    public double MeanBytes => bytes.Average();

    public static FrameTimes Of(HeadlessHost host, int frames = 600)
    {
        var times = new FrameTimes();
        for (int i = 0; i < frames; i++)
            times.Add(host);
        return times;
    }

    // Runs the next frame. What is done `first` counts as part of it.
    public void Add(HeadlessHost host, Action? first = null)
    {
        var before = first == null ? default : Measure(first);
        Http.AwaitAnswers(); // the window never waits for them, nor for those that have just been asked for
        var frame = Measure(() => host.Frame());
        milliseconds.Add(before.Milliseconds + frame.Milliseconds);
        bytes.Add(before.Bytes + frame.Bytes);
        Garbage.CollectNew(); // as the window does while it waits
    }

    static (double Milliseconds, long Bytes) Measure(Action work)
    {
        double waited = Waited();
        long allocated = GC.GetAllocatedBytesForCurrentThread(),
            start = Stopwatch.GetTimestamp();
        work();
        double time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        long size = GC.GetAllocatedBytesForCurrentThread() - allocated;
        return (time - (Waited() - waited), size);
    }

    static double Waited() => knowsWaits ? long.Parse(File.ReadAllText(Scheduling).Split(' ')[1]) / 1e6 : 0;
}
