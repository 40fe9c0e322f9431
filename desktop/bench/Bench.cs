using System.Globalization;

namespace Quorvale.Desktop;

/// Measures the game and prints a line for each figure.
static class Bench
{
    public static void Run()
    {
        Print("first picture", FirstPicture.Measure(), "s");
        Print("draw ratio", DrawRatio.Measure(), "x");
    }

    static void Print(string name, double value, string unit) =>
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name}: {value:0.###} {unit}"));
}
