using System.Diagnostics;

namespace Quorvale.Desktop;

// How long a new player waits, in seconds from the start of the program.
static class GameStart
{
    // The game waits this many seconds before it signs up a new player.
    public const double SetWait = 8;

    const int Starts = 3;

    // The time to the first frame with the logo and to the loaded town, each the median of several starts.
    public static (double FirstPicture, double TownReady) Measure()
    {
        var starts = Enumerable.Range(0, Starts).Select(_ => Start()).ToArray();
        return (Bench.Median(starts.Select(s => s.FirstPicture)), Bench.Median(starts.Select(s => s.TownReady)));
    }

    static (double FirstPicture, double TownReady) Start()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        var start = new ProcessStartInfo(Environment.ProcessPath!, ["--data", folder]) { RedirectStandardOutput = true };
        var clock = Stopwatch.StartNew();
        using var game = Process.Start(start)!;
        try
        {
            return (Until("First picture"), Until("Show the welcome screen"));
        }
        finally
        {
            game.Kill();
            game.WaitForExit();
            Directory.Delete(folder, recursive: true);
        }

        double Until(string words)
        {
            while (game.StandardOutput.ReadLine() is { } line)
                if (line.StartsWith(words))
                    return clock.Elapsed.TotalSeconds;
            throw new IOException($"The game has ended before it said \"{words}\"");
        }
    }
}
