namespace Quorvale.Api.Model;

// A legend that a player owns or can hire.
public partial class Champion : ApiRecord
{
    public string? Key { get; set; }
    public string? OwnerKey { get; set; }
    public int? GemCost { get; set; }
    public int? CoinCost { get; set; }
    public string? Name { get; set; }

    // The unit type in the tuning tables.
    public string? ChampionClass { get; set; }

    public List<string>? Traits { get; set; }
    public double? Pedigree { get; set; }
    public string? LegendSpell { get; set; }
    public double? PowerLevel { get; set; }

    // Keys of the skins and emotes that the legend owns.
    public List<string>? Skins { get; set; }
    public List<string>? Emotes { get; set; }

    // Null, empty and "default" all mean the default.
    public string? CurrentSkin { get; set; }
    public string? CurrentEmote { get; set; }

    // Points left to spend; a training takes one.
    public int? TrainingPoints { get; set; }

    public int? Experience { get; set; }
    public LegendStatistics? Statistics { get; set; }
    public List<ChampionStats>? Stats { get; set; }

    public static Champion? GetChampionOfType(string championClass) =>
        State.champions.t.Values.FirstOrDefault(legend => legend.ChampionClass == championClass);

    public static bool IsInLoadout(Champion? legend) =>
        legend?.Key != null && Loadout.positionAbreviations.Any(position => Loadout.GetChampionFromPosition(position)?.Key == legend.Key);

    public static string? GetLegendName(Champion legend) => legend.Name;

    // The coins that a player gets for retiring the legend. Null if it has no price.
    public static int? GetRetirementPay(Champion legend) => legend.CoinCost / 2;
}
