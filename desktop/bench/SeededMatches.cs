using Quorvale.Api.Model;
using Quorvale.Battlefield;

namespace Quorvale.Desktop;

// Whole matches of five against five between computer players of the same skill.
static class SeededMatches
{
    public const float LookEvery = 0.5f;

    const int Threads = 4;

    public static readonly string[][] Teams =
    [
        ["ogre", "blueNinja", "magician", "healer", "elvenArcher"],
        ["fighter", "minotaur", "pyromaniac", "treeEnt", "cannonMan"],
        ["giant", "fighter", "witchDoctor", "healer", "planterGirl"],
    ];

    static readonly string[] lanes = ["top", "jun", "mid", "bot", "bot"];
    static readonly BattleRules rules = BattleRules.Read(Bench.Tuning());
    static readonly BattleMap map = BattleMap.Load(Path.Combine(AppContext.BaseDirectory, "content", "maps", "battlefield.xml"));

    public static Battle Begin(int seed, string[] left, string[] right, int trained = 0) =>
        new(rules, map, new() { Sides = [Side(0, left, trained), Side(1, right, trained)] }, (uint)seed);

    // Plays one match for each seed, several at a time, with the same legends on both sides, which have the level `trained` in every
    // attribute. `look` is called with the match and its notes every half a simulated second and at the end.
    public static T[] Play<T>(int matches, Action<Battle, T> look, int trained = 0)
        where T : new()
    {
        var notes = new T[matches];
        Parallel.For(
            0,
            matches,
            new() { MaxDegreeOfParallelism = Threads },
            seed =>
            {
                string[] team = Teams[seed % Teams.Length];
                var battle = Begin(seed, team, team, trained);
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

    static SidePlan Side(int side, string[] team, int trained) =>
        new()
        {
            Commanders = [new($"player-{side}", $"Player {side}", IsHuman: false)],
            Legends =
            [
                .. team.Select(
                    (kind, i) => new LegendPlan($"{side}-{kind}", kind, kind, lanes[i], LegendSpell: "heal", Training: Training(trained))
                ),
            ],
        };

    static Stats Training(int level) =>
        rules.Trained(rules.Attributes.Keys.Select(attribute => (attribute, AttributeLevel.Untrained.Plus(level).Gain)));
}
