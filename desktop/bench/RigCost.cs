using System.Diagnostics;
using System.Numerics;

namespace Quorvale.Desktop;

/// What a running figure of 20 bones costs in every frame.
static class RigCost
{
    const int Figures = 100,
        Rounds = 60;

    /// Microseconds to advance and submit one; the best of some tries, since other programs disturb.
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
        for (int round = 0; round < Rounds; round++)
        {
            long start = Stopwatch.GetTimestamp();
            painter.Begin();
            foreach (var figure in figures)
            {
                figure.Advance(1 / 60f);
                figure.Draw(painter, Matrix4x4.Identity);
            }
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalMicroseconds / Figures);
        }
        return best;
    }
}
