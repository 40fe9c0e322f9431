using System.Diagnostics;

namespace Quorvale.Desktop;

// Time and allocated bytes of one step.
readonly record struct Cost(double Milliseconds, double Bytes)
{
    const int Rounds = 20;

    // Takes the best round, in which the JIT has finished and no other program interferes.
    public static Cost Of(Action step, int steps)
    {
        var best = new Cost(double.MaxValue, double.MaxValue);
        for (int round = 0; round < Rounds; round++)
        {
            long start = Stopwatch.GetTimestamp(),
                before = GC.GetAllocatedBytesForCurrentThread();
            for (int i = 0; i < steps; i++)
                step();
            double milliseconds = Stopwatch.GetElapsedTime(start).TotalMilliseconds,
                bytes = GC.GetAllocatedBytesForCurrentThread() - before;
            best = new(Math.Min(best.Milliseconds, milliseconds / steps), Math.Min(best.Bytes, bytes / steps));
        }
        return best;
    }
}
