using System.Diagnostics;
using System.Numerics;

namespace Quorvale.Desktop;

// What a running figure of 20 bones costs in every frame.
static class RigCost
{
    const int Figures = 100;

    // Microseconds to advance and draw one figure. Takes the best round within a second, to exclude the JIT and other programs.
    public static double Measure()
    {
        _ = new HeadlessHost();
        var model = RigModels.Get("art/characters/planterGirl");
        var figures = new Skeleton[Figures];
        for (int i = 0; i < Figures; i++)
        {
            figures[i] = new(model);
            figures[i].Set(0, "Run", loops: true)!.Time = i * 0.01;
        }
        var painter = new Painter();
        double best = double.MaxValue;
        for (var clock = Stopwatch.StartNew(); clock.Elapsed.TotalSeconds < 1; )
        {
            long start = Stopwatch.GetTimestamp();
            painter.Begin();
            foreach (var figure in figures)
            {
                figure.Advance(1 / 60f);
                figure.Draw(painter, Matrix4x4.Identity, Color.White);
            }
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalMicroseconds / Figures);
        }
        return best;
    }
}
