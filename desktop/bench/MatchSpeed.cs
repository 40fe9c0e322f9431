using System.Diagnostics;
using Quorvale.Battlefield;

namespace Quorvale.Desktop;

// Simulated seconds for each real one: whole matches of five against five on one core.
static class MatchSpeed
{
    const int Matches = 3;

    static readonly string[] lanes = ["top", "jun", "mid", "bot", "bot"];
    static readonly string[][] teams =
    [
        ["ogre", "blueNinja", "magician", "healer", "elvenArcher"],
        ["fighter", "minotaur", "pyromaniac", "treeEnt", "cannonMan"],
    ];

    public static double Measure()
    {
        var rules = BattleRules.Read(Bench.Tuning());
        var map = BattleMap.Load(Path.Combine(AppContext.BaseDirectory, "content", "maps", "battlefield.xml"));
        double simulated = 0;
        var watch = new Stopwatch();
        // the first one only warms up
        for (uint seed = 0; seed <= Matches; seed++)
        {
            var battle = new Battle(rules, map, new() { Sides = [Side(0), Side(1)] }, seed);
            if (seed > 0)
                watch.Start();
            while (battle.Winner == null)
                battle.Step();
            watch.Stop();
            simulated += seed > 0 ? battle.Time : 0;
        }
        return simulated / watch.Elapsed.TotalSeconds;
    }

    static SidePlan Side(int side) =>
        new()
        {
            Commanders = [new($"player-{side}", $"Player {side}", IsHuman: false)],
            Legends = [.. teams[side].Select((kind, i) => new LegendPlan($"{side}-{kind}", kind, kind, lanes[i], LegendSpell: "heal"))],
        };
}
