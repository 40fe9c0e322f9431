namespace Quorvale.Api.Model;

// One line of a match's rewards: reason and amounts. A line with a `ChampionKey` applies to that legend.
public class MatchReward : ApiRecord
{
    public string? ReasonTitle { get; set; }
    public int? Coins { get; set; }
    public int? Gems { get; set; }
    public int? Rating { get; set; }
    public int? Exp { get; set; }
    public int? LegendTokens { get; set; }
    public int? LootBoxes { get; set; }

    public string? ChampionKey { get; set; }
    public int? ChampionExperience { get; set; }
    public int? ChampionTrainingPoints { get; set; }
}
