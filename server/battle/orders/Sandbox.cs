/*
 * Sets up a developer's test fight and restores it on demand. The teams start as the battle's own
 * plan, and Compose replaces them with what the client sent. Compose and Reset both end in Enter,
 * which empties each side and fills it again from its team, so a reset brings back the latest
 * composition.
 */
using Engine;
using Quorvale.Api.Model;

namespace Quorvale.Battlefield;

// The fight that a developer composes, and the way back to its beginning.
sealed class Sandbox(Battle battle)
{
    const int MostLegends = 5;

    // Who enters for each side.
    Entrant[][] teams = Array.ConvertAll(
        battle.Sides,
        side => side.Plan.Legends.Select(plan => new Entrant(plan, battle.Plan.StartLevel, Stance.Neutral, [])).ToArray()
    );
    /// <summary>
    /// Counts on across compositions, so the ids "trial-1", "trial-2" and so on are not used twice
    /// in a battle.
    /// </summary>
    int lastTrial;

    sealed record Entrant(LegendPlan Plan, int Level, Stance Stance, IReadOnlyList<ItemRules> Items);

    public void Compose(FieldList good, FieldList bad)
    {
        // Both lists are read before the field is assigned. If a legend is invalid, the exception
        // leaves the old teams and the battlefield as they were.
        teams = [Read(good), Read(bad)];
        Enter();
    }

    public void Attack()
    {
        foreach (var legend in battle.Sides.SelectMany(side => side.Legends))
            legend.Directives.Be(Stance.Aggressive);
    }

    // Both teams are back at their bases, the buildings are whole, and the creeps are gone.
    public void Reset()
    {
        // Copied to a list first, so that units can leave battle.Units during the loop.
        foreach (var unit in battle.Units.Where(unit => unit is Creep or Turret).ToList())
            unit.Vanish();
        foreach (var side in battle.Sides)
            side.Recover();
        Buildings.Put(battle);
        Enter();
    }

    void Enter()
    {
        // Pairs by position: the "good" team goes to the first side, the "bad" one to the second.
        foreach (var (side, team) in battle.Sides.Zip(teams))
        {
            side.Clear();
            foreach (var entrant in team)
            {
                var legend = side.Add(entrant.Plan);
                legend.Growth.Reach(entrant.Level);
                legend.Directives.Be(entrant.Stance);
                foreach (var item in entrant.Items)
                    legend.Bag.Receive(item);
            }
        }
    }

    Entrant[] Read(FieldList legends) => [.. legends.Objects.Take(MostLegends).Select(Read)];

    Entrant Read(Fields legend)
    {
        string kind = legend.Text("type") ?? "";
        if (!battle.Rules.Units.TryGetValue(kind, out var rules) || rules.IsChampion != 1)
            throw new FieldException($"\"{kind}\" is no legend");
        var stance = legend.Text("stance") switch
        {
            "DEFENSIVE" => Stance.Defensive,
            "AGRESSIVE" => Stance.Aggressive, // as the client spells it
            _ => Stance.Neutral,
        };
        var items = legend.List("items");
        // The client counts levels from zero, so 0 becomes level 1. Items beyond the inventory's
        // slots are cut off, and unknown ones are dropped by OfType.
        return new(
            new($"trial-{++lastTrial}", rules.Name, kind, "mid"),
            legend.Int("level") + 1,
            stance,
            [
                .. Enumerable
                    .Range(0, Math.Min(items.Count, Match.InventorySlots))
                    .Select(i => battle.Rules.Item(items.Int(i)))
                    .OfType<ItemRules>(),
            ]
        );
    }
}
