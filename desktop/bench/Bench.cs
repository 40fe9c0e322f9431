using System.Globalization;

namespace Quorvale.Desktop;

// Measures the game and prints a line for each figure.
static class Bench
{
    public static void Run()
    {
        Log.Sink = (_, _) => { }; // the game misses its server here, and nobody needs to hear of it
        var (firstPicture, townReady) = GameStart.Measure();
        Print("first picture", firstPicture, "s");
        Print("town ready", townReady, "s");
        Print("beyond the set waits", townReady - GameStart.SetWait, "s");
        Print("draw ratio", DrawRatio.Measure(), "x");
        Print("steady allocation", SteadyAllocation.Measure(), "bytes");
        Print("rig cost", RigCost.Measure(), "µs");
        Print("empty hour", EmptyHour.Measure(), "s");
        var state = StateUpdate.Measure();
        Print("state update", state.Milliseconds * 1000, "µs");
        Print("state allocation", state.Bytes, "bytes");
        PrintFrame("town", TownFrame.Measure());
        PrintFrame("hud", HudFrame.Measure());
        PrintFrame("battle", BattleFrame.Measure());
        Print("commands", CommandSpeed.Measure(), "a second");
        Print("call overhead", CallOverhead.Measure(), "x");
        Print("match speed", MatchSpeed.Measure(), "x");
    }

    public static double Median(IEnumerable<double> values)
    {
        double[] sorted = [.. values.Order()];
        return sorted[sorted.Length / 2];
    }

    // What the server would send.
    public static string Tuning() => File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "tables", "tuning.json"));

    // Gives the client its tables, and names the classes of all legends in them.
    public static string[] LoadTuning()
    {
        Tuner.Load(Tuning());
        return [.. Tuner.Section("units").Keys.Where(unit => Tuner.GetUnitParameter(unit, "isChampion").Number == 1)];
    }

    static void PrintFrame(string name, Cost frame)
    {
        Print($"{name} frame", frame.Milliseconds, "ms");
        Print($"{name} allocation", frame.Bytes, "bytes");
    }

    static void Print(string name, double value, string unit) =>
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name}: {value:0.###} {unit}"));
}
