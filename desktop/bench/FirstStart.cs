using System.Diagnostics;

namespace Quorvale.Desktop;

// How long a new player on a new machine waits for the title's buttons.
static class FirstStart
{
    public static double Measure()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        try
        {
            using var game = new GameWindow(folder, 1920, 1080);
            var watch = Stopwatch.StartNew();
            game.AwaitThing("PLAY");
            return watch.Elapsed.TotalSeconds;
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }
}
