using System.Diagnostics;

namespace Quorvale.Desktop;

// Simulated seconds for each real one: whole matches of five against five on one core.
static class MatchSpeed
{
    const int Matches = 3;

    public static double Measure()
    {
        double simulated = 0;
        var watch = new Stopwatch();
        // the first one only warms up
        for (int seed = 0; seed <= Matches; seed++)
        {
            var battle = SeededMatches.Begin(seed, SeededMatches.Teams[0], SeededMatches.Teams[1]);
            if (seed > 0)
                watch.Start();
            while (battle.Winner == null)
                battle.Step();
            watch.Stop();
            simulated += seed > 0 ? battle.Time : 0;
        }
        return simulated / watch.Elapsed.TotalSeconds;
    }
}
