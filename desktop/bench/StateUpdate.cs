using System.Diagnostics;
using Quorvale.Api.Client;

namespace Quorvale.Desktop;

/// What the state store with its 33 holders costs in a frame in which nothing is due.
static class StateUpdate
{
    const int Frames = 10_000;
    const int Rounds = 20;

    /// Microseconds: the best round, when all is compiled and no other program disturbs.
    public static double Measure()
    {
        var host = new HeadlessHost();
        Configuration.ApiKey["Authorization"] = "";
        State.tuner.Set(new());
        ApiClient.lastSuccessfullResponseTime = ApiClient.Now;
        host.Frame(0.1f); // late enough to ask again, too early for every single holder
        double best = double.MaxValue;
        for (int round = 0; round < Rounds; round++)
        {
            long start = Stopwatch.GetTimestamp();
            for (int frame = 0; frame < Frames; frame++)
                State.Update();
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalMicroseconds / Frames);
        }
        Configuration.ApiKey.Clear();
        State.Clear();
        return best;
    }
}
