using System.Diagnostics;

namespace Quorvale.Desktop;

/// What a battle costs in every frame: its units, shots, effects, bars and the interface.
static class BattleFrame
{
    const int Rounds = 20,
        Frames = 30;

    /// Milliseconds of steps and drawing, and bytes that a frame allocates, in the best round: when all is compiled and nobody disturbs.
    public static (double Milliseconds, double Bytes) Measure()
    {
        var host = new HeadlessHost();
        Melee.Begin(host);
        var best = (Milliseconds: double.MaxValue, Bytes: double.MaxValue);
        for (int round = 0; round < Rounds; round++)
        {
            long start = Stopwatch.GetTimestamp(),
                before = GC.GetAllocatedBytesForCurrentThread();
            for (int frame = 0; frame < Frames; frame++)
                host.Frame();
            best.Milliseconds = Math.Min(best.Milliseconds, Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames);
            best.Bytes = Math.Min(best.Bytes, (GC.GetAllocatedBytesForCurrentThread() - before) / (double)Frames);
        }
        return best;
    }
}
