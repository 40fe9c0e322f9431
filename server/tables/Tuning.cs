/*
 * Answers what can be trained, cast or sold from records that TablesJson declares for camel-case
 * JSON. A spell's requirement takes two steps: its names lead into Masteries and MasteryLevels,
 * whose entries are then checked against the legend.
 */
using System.Text.Json;
using Quorvale.Api.Model;

namespace Quorvale.Server;

// The parts of the tuning document that the REST routes use. The client gets the whole document.
sealed record Tuning(
    Dictionary<string, UnitType> Units,
    Dictionary<string, JsonElement> Attributes,
    Dictionary<string, JsonElement> CommanderSpells,
    Dictionary<string, Building> Buildings,
    Dictionary<string, LegendSpell> LegendSpells,
    Dictionary<string, Mastery> Masteries,
    Dictionary<string, MasteryLevel> MasteryLevels,
    Currency Currency
)
{
    /// <summary>
    /// An unknown building, or one without a list, trains nothing: the chain gives null, which
    /// isn't true.
    /// </summary>
    public bool Trains(string building, string attribute) => Buildings.GetValueOrDefault(building)?.Attributes?.Contains(attribute) == true;

    public bool IsUnlocked(Champion legend, string spell)
    {
        // The spell must exist, as an unknown key throws here. Without both a mastery and a level
        // it is open to every legend.
        var (mastery, level) = LegendSpells[spell];
        return mastery == null || level == null || Champion.HasMastery(legend, Masteries[mastery].Attributes, MasteryLevels[level].Min);
    }
}

sealed record UnitType(int IsChampion, int? CoinCost = null, bool IsReleased = true)
{
    /// <summary>
    /// Without a coin cost a champion can't be sold; a missing release flag counts as released.
    /// </summary>
    public bool IsForSale => IsChampion == 1 && IsReleased && CoinCost != null;
}

sealed record LegendSpell(string? RequiredMastery = null, string? RequiredMasteryLevel = null);

sealed record Building(List<string>? Attributes = null);

sealed record Mastery(List<string> Attributes);

sealed record MasteryLevel(int Min);

sealed record Currency(Dictionary<string, CoinPack> Transactions);

sealed record CoinPack(CoinPackCost Cost, CoinPackReward Reward);

sealed record CoinPackCost(int Gems);

sealed record CoinPackReward(int Coins);
