using Quorvale.Battlefield;

namespace Quorvale.Desktop;

// Whole matches between two sides with the same legends and the same skill, several at a time.
static class SeededMatches
{
    public const float LookEvery = 0.5f;

    const int Threads = 4;

    static readonly string[] lanes = ["top", "jun", "mid", "bot", "bot"];
    static readonly string[][] teams =
    [
        ["ogre", "blueNinja", "magician", "healer", "elvenArcher"],
        ["fighter", "minotaur", "pyromaniac", "treeEnt", "cannonMan"],
        ["giant", "fighter", "witchDoctor", "healer", "planterGirl"],
    ];

    // Plays one match for each seed. `look` is called with the match and its notes every half a simulated second and at the end.
    public static T[] Play<T>(int matches, Action<Battle, T> look)
        where T : new()
    {
        var rules = BattleRules.Read(Bench.Tuning());
        var map = BattleMap.Load(Path.Combine(AppContext.BaseDirectory, "content", "maps", "battlefield.xml"));
        var notes = new T[matches];
        Parallel.For(
            0,
            matches,
            new() { MaxDegreeOfParallelism = Threads },
            seed =>
            {
                var battle = new Battle(rules, map, new() { Sides = [Side(0, seed), Side(1, seed)] }, (uint)seed);
                notes[seed] = new();
                for (float next = LookEvery; battle.Winner == null; battle.Step())
                    if (battle.Time >= next)
                    {
                        next += LookEvery;
                        look(battle, notes[seed]);
                    }
                look(battle, notes[seed]);
            }
        );
        return notes;
    }

    static SidePlan Side(int side, int seed) =>
        new()
        {
            Commanders = [new($"player-{side}", $"Player {side}", IsHuman: false)],
            Legends =
            [
                .. teams[seed % teams.Length]
                    .Select((kind, i) => new LegendPlan($"{side}-{kind}", kind, kind, lanes[i], LegendSpell: "heal")),
            ],
        };
}
