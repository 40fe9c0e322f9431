using Quorvale.Api.Model;

namespace Quorvale.Server;

// Creates a new legend for the tavern.
static class Recruit
{
    public static Champion Make(Tables tables, string kind, int trained)
    {
        var rules = tables.Accounts.Offers;
        var spells = tables.Tuning.LegendSpells;
        int price = tables.Tuning.Units[kind].CoinCost!.Value + trained * rules.CoinsPerTrainedLevel;
        var legend = new Champion
        {
            Key = World.NewKey("legend"),
            Name = Any(rules.Names),
            ChampionClass = kind,
            CoinCost = price,
            GemCost = price / rules.CoinsPerGem,
            LegendSpell = Any([.. spells.Keys.Where(spell => spells[spell].RequiredMastery == null)]),
            Skins = [],
            Emotes = [],
            CurrentSkin = "default",
            CurrentEmote = "default",
            TrainingPoints = 2,
            Experience = 0,
            Stats = [.. tables.Tuning.Attributes.Keys.Select(LegendLevels.Untrained)],
        };
        for (int level = 0; level < trained; level++)
            Any(legend.Stats).Learn();
        legend.Rate();
        return legend;
    }

    static T Any<T>(IReadOnlyList<T> choices) => choices[Random.Shared.Next(choices.Count)];
}
