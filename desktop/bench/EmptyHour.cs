using System.Diagnostics;

namespace Quorvale.Desktop;

// Seconds in which an hour of game time passes without a window and with nothing in the world.
static class EmptyHour
{
    public static double Measure()
    {
        var host = new HeadlessHost();
        var watch = Stopwatch.StartNew();
        host.Run(3600);
        return watch.Elapsed.TotalSeconds;
    }
}
