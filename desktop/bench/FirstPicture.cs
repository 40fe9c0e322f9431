using System.Diagnostics;
using System.Globalization;

namespace Quorvale.Desktop;

/// Seconds from the start of the program to its first frame with the logo on it.
static class FirstPicture
{
    /// The words that the game logs with that frame.
    public const string Words = "First picture after";

    public static double Measure()
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!, ["--windowed", "1280x720"]) { RedirectStandardOutput = true };
        var times = new List<double>();
        for (int i = 0; i < 3; i++)
        {
            using var game = Process.Start(start)!;
            while (game.StandardOutput.ReadLine() is { } line)
                if (line.StartsWith(Words))
                {
                    times.Add(double.Parse(line.Split(' ')[3], CultureInfo.InvariantCulture));
                    break;
                }
            game.Kill();
            game.WaitForExit();
        }
        return times.Order().ElementAt(times.Count / 2);
    }
}
