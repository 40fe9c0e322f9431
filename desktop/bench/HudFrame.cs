using System.Diagnostics;

namespace Quorvale.Desktop;

/// What players read in a match, the bars over a crowd of units too, costs in every frame of a fight.
static class HudFrame
{
    const int Legends = 10,
        Creeps = 30,
        Rounds = 20,
        Frames = 30;

    /// Milliseconds of steps and drawing: a frame with all of it less one without it.
    public static double Measure()
    {
        var host = new HeadlessHost();
        Tuner.Load(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "tables", "tuning.json")));
        Scenes.Add("Game", GameScene.Create);
        Scenes.Load("Game");
        host.Frame();
        var game = Game.instance!;
        game.Enabled = false; // it would miss its server
        game.ProcessCommand("start", new Fields().Put("side", 0));
        string[] classes = [.. Tuner.Section("units").Keys.Where(unit => Tuner.GetUnitParameter(unit, "isChampion").Number == 1)];
        for (int i = 0; i < Legends + Creeps; i++)
            game.ProcessCommand("u", Unit(i + 1, i < Legends ? classes[i % classes.Length] : "creepMelee"));
        UserInterface.instance!.SelectUnit(game.units[1], justFollow: true, forceControlToEnd: true);
        host.Run(10);
        double all = Best(host);
        World.FindByName("Interface")!.Active = false;
        foreach (var unit in game.units.Values)
            unit.hideHealthBar = true;
        return all - Best(host);
    }

    /// In rows round the middle, half of them the player's.
    static Fields Unit(int id, string kind) =>
        new Fields().Put("id", id).Put("prefab", Tuner.GetUnitParameter(kind, "prefab").Text ?? kind).Put("class", kind).Put("key", $"{id}")
            .Put("tm", id % 2).Put("o", id % 2 == 0).Put("showPortrait", true)
            .Put("px", id % 8 - 4f).Put("py", id / 8 - 2.5f).Put("h", 400f).Put("m", 700f).Put("ma", 90f).Put("mm", 200f);

    /// When all is compiled and no other program disturbs.
    static double Best(HeadlessHost host)
    {
        double best = double.MaxValue;
        for (int round = 0; round < Rounds; round++)
        {
            long start = Stopwatch.GetTimestamp();
            for (int frame = 0; frame < Frames; frame++)
                host.Frame();
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames);
        }
        return best;
    }
}
