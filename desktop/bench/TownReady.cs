using System.Diagnostics;

namespace Quorvale.Desktop;

/// Seconds from the start of the program to the loaded town, for a player who is new.
static class TownReady
{
    /// A new player is signed up no earlier than this.
    public const double SetWait = 8;

    public static double Measure()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        var clock = Stopwatch.StartNew();
        using var game = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, ["--data", folder]) { RedirectStandardOutput = true })!;
        while (game.StandardOutput.ReadLine() is { } line && line != "Show the welcome screen") { }
        double seconds = clock.Elapsed.TotalSeconds;
        game.Kill();
        game.WaitForExit();
        Directory.Delete(folder, recursive: true);
        return seconds;
    }
}
