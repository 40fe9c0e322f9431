using System.Globalization;

namespace Quorvale.Desktop;

/// Measures the game and prints a line for each figure.
static class Bench
{
    public static void Run()
    {
        Print("first picture", FirstPicture.Measure(), "s");
        double townReady = TownReady.Measure();
        Print("town ready", townReady, "s");
        Print("beyond the set waits", townReady - TownReady.SetWait, "s");
        Print("draw ratio", DrawRatio.Measure(), "x");
        Print("steady allocation", SteadyAllocation.Measure(), "bytes");
        Print("rig cost", RigCost.Measure(), "µs");
        Print("state update", StateUpdate.Measure(), "µs");
        Print("town frame", TownFrame.Measure(), "ms");
        Print("hud frame", HudFrame.Measure(), "ms");
        var battle = BattleFrame.Measure();
        Print("battle frame", battle.Milliseconds, "ms");
        Print("battle allocation", battle.Bytes, "bytes");
        Print("commands", CommandSpeed.Measure(), "a second");
        Print("call overhead", CallOverhead.Measure(), "x");
        Print("match speed", MatchSpeed.Measure(), "x");
    }

    static void Print(string name, double value, string unit) =>
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name}: {value:0.###} {unit}"));
}
