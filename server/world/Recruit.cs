/*
 * Builds a legend whose name, spell and trained attributes are drawn with the world's dice, while
 * its price follows from its kind and training. The caller gets the finished legend and must store
 * it itself, as nothing here adds it to a player.
 */
using Quorvale.Api.Model;

namespace Quorvale.Server;

// Creates a new legend for the tavern.
static class Recruit
{
    // Its name is none of `others`', as long as there are names left.
    public static Champion Make(World world, string kind, int trained, IEnumerable<Champion> others)
    {
        var tables = world.Tables;
        var rules = tables.Accounts.Offers;
        var spells = tables.Tuning.LegendSpells;
        // `kind` must be a unit that has a coin cost, or this throws.
        int price = tables.Tuning.Units[kind].CoinCost!.Value + trained * rules.CoinsPerTrainedLevel;
        string[] freeNames = [.. rules.Names.Except(others.Select(other => other.Name!))];
        var legend = new Champion
        {
            Key = World.NewKey("legend"),
            Name = freeNames.Length > 0 ? Any(freeNames) : Any(rules.Names),
            ChampionClass = kind,
            CoinCost = price,
            GemCost = price / rules.CoinsPerGem,
            LegendSpell = Any([.. spells.Keys.Where(spell => spells[spell].RequiredMastery == null)]),
            Skins = [],
            Emotes = [],
            CurrentSkin = Look.Default,
            CurrentEmote = Look.Default,
            TrainingPoints = 2,
            Experience = 0,
            Stats = [.. tables.Tuning.Attributes.Keys.Select(LegendLevels.Untrained)],
        };
        legend.Statistics = LegendTotals.Empty(legend.Key);
        // Each pass draws anew, so with `trained` at 3 one attribute may be picked all three
        // times.
        for (int level = 0; level < trained; level++)
            Any(legend.Stats).Learn();
        legend.Rate();
        return legend;

        // `Next` excludes its upper bound, so the index fits; an empty list still gives 0 and
        // throws.
        T Any<T>(IReadOnlyList<T> choices) => choices[world.Dice.Next(choices.Count)];
    }
}
