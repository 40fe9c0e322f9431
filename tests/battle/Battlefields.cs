/*
 * Builds battles for the tests and moves them through time. Begin makes two sides with Side and
 * joins them with the shared Rules and Map. The static fields are set in the order they are
 * written, so Tuning must stay above Rules, which reads it.
 */
using Quorvale.Battlefield;

namespace Tests;

// Battles without a server, on the real map and with the real numbers.
static class Battlefields
{
    static readonly string[] lanes = ["top", "jun", "mid", "bot", "bot"];

    /// <summary>
    /// Each place in a row belongs to the same place in lanes, so a row may not be longer than
    /// that.
    /// </summary>
    static readonly string[][] teams =
    [
        ["ogre", "blueNinja", "magician", "treeEnt", "elvenArcher"],
        ["fighter", "minotaur", "pyromaniac", "healer", "cannonMan"],
        ["giant", "fighter", "witchDoctor", "healer", "planterGirl"],
    ];

    public static readonly string Tuning = Quorvale.Server.Tables.Load().TuningText; // which names what is wrong in them
    public static readonly BattleRules Rules = BattleRules.Read(Tuning);
    public static readonly BattleMap Map = BattleMap.Load(PathOf("content/maps/battlefield.xml"));

    /// <summary>
    /// Seed 3 gives teams 0 and 1, as the other side takes the next number.
    /// </summary>
    public static Battle Begin(uint seed = 1, bool isHuman = false) =>
        new(Rules, Map, new() { Sides = [Side(0, seed, isHuman), Side(1, seed + 1, false)] }, seed);

    public static void Run(this Battle battle, float seconds)
    {
        // Goes by whole steps, so it may end slightly past the time asked for.
        for (float end = battle.Time + seconds; battle.Time < end && battle.Winner == null; )
            battle.Step();
    }

    static string PathOf(string file) => Path.Combine(AppContext.BaseDirectory, file);

    public static SidePlan Side(int side, uint team, bool isHuman) =>
        new()
        {
            Commanders = [new($"player-{side}", $"Player {side}", isHuman)],
            Legends =
            [
                .. teams[team % teams.Length]
                    .Select((kind, i) => new LegendPlan($"{side}-{kind}", kind, kind, lanes[i], LegendSpell: "heal")),
            ],
            Skill = isHuman ? Skill.Own : Skill.Good,
        };
}
