using System.Diagnostics;
using System.Globalization;

namespace Quorvale.Desktop;

// Measures the game and prints a line for each figure.
static class Bench
{
    // What is long only at its first use is measured in a process of its own.
    static readonly Dictionary<string, Action> firstUses = new() { ["match"] = PrintMatch, ["menus"] = PrintMenus };

    // Measures everything, or only what is named.
    public static void Run(string? part)
    {
        Log.Sink = (_, _) => { }; // without a server the game logs connection errors, which don't matter here
        if (part != null && firstUses.TryGetValue(part, out var print))
        {
            ArtCache.Open(Folders.Cache());
            print();
            return;
        }
        var (firstPicture, townReady) = GameStart.Measure();
        Print("first picture", firstPicture, "s");
        Print("town ready", townReady, "s");
        Print("beyond the set waits", townReady - GameStart.SetWait, "s");
        if (GameWindow.IsPossible)
            PrintFirstStart();
        Print("draw ratio", DrawRatio.Measure(), "x");
        Print("steady allocation", SteadyAllocation.Measure(), "bytes");
        Print("rig cost", RigCost.Measure(), "µs");
        Print("empty hour", EmptyHour.Measure(), "s");
        var state = StateUpdate.Measure();
        Print("state update", state.Milliseconds * 1000, "µs");
        Print("state allocation", state.Bytes, "bytes");
        foreach (string name in firstUses.Keys)
            Process.Start(Environment.ProcessPath!, ["--bench", name]).WaitForExit();
        PrintFrame("town", TownFrame.Measure());
        PrintFrame("hud", HudFrame.Measure());
        PrintFrame("battle", BattleFrame.Measure());
        Print("commands", CommandSpeed.Measure(), "a second");
        Print("call overhead", CallOverhead.Measure(), "x");
        Print("free walking", FreeWalking.Measure(), "%");
        Print("match speed", MatchSpeed.Measure(), "x");
        Print("crowding", Crowding.Measure(), "%");
        PrintCourse("", MatchCourse.Measure());
        PrintCourse("trained ", MatchCourse.Measure(trained: 3));
        var hesitation = Hesitation.Measure();
        Print("idling", hesitation.Idling, "a match");
        Print("dithering", hesitation.Dithering, "a match");
    }

    public static double Median(IEnumerable<double> values)
    {
        double[] sorted = [.. values.Order()];
        return sorted[sorted.Length / 2];
    }

    // The tuning tables, as the server would send them.
    public static string Tuning() => File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "tables", "tuning.json"));

    // Loads the tuning tables into the client and returns the class names of all legends.
    public static string[] LoadTuning()
    {
        Tuner.Load(Tuning());
        return [.. Tuner.Section("units").Keys.Where(UnitTemplates.IsLegend)];
    }

    static void PrintFirstStart()
    {
        Print("first start", FirstStart.Measure(), "s");
        var memory = MemoryUse.Measure();
        Print("first start memory", memory.Town, "MB");
        Print("match memory", memory.Match, "MB");
        Print("memory growth", memory.Growth, "x");
    }

    static void PrintMatch()
    {
        var (frames, moments) = MatchFrames.Measure();
        Print("slow frame", frames.SlowFrame, "ms");
        Print("match garbage", frames.MeanBytes * 60 / 1000, "kB a second");
        Print("legend astray", moments.Astray, "%");
    }

    static void PrintMenus()
    {
        var menus = MenuOpening.Measure().Take(5).ToList();
        Print("menu opening", menus[0].Longest, "ms");
        Console.Error.WriteLine($"The slowest menus: {string.Join(", ", menus.Select(menu => $"{menu.Name} {menu.Longest:0.0} ms"))}");
    }

    static void PrintCourse(string who, MatchCourse match)
    {
        Print($"{who}first tower", match.FirstTower, "min");
        Print($"{who}match length", match.Length, "min");
        Print($"{who}longest match", match.Longest, "min");
        Print($"{who}leader wins", match.LeaderWins, "%");
        Print($"{who}comebacks", match.Comebacks, "%");
        Print($"{who}most deaths", match.MostDeaths, "x");
    }

    static void PrintFrame(string name, Cost frame)
    {
        Print($"{name} frame", frame.Milliseconds, "ms");
        Print($"{name} allocation", frame.Bytes, "bytes");
    }

    static void Print(string name, double value, string unit) =>
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name}: {value:0.###} {unit}"));
}
