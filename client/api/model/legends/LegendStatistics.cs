/*
 * Holds a legend's counters as nullable whole numbers, next to a list of further statistics. Those
 * are kept as sums with their number of entries, so a mean has to be divided out by the reader.
 */
namespace Quorvale.Api.Model;

// A legend's statistics, for one match or for all.
public class LegendStatistics : ApiRecord
{
    public string? LegendKey { get; set; }
    public int? Kills { get; set; }
    public int? Deaths { get; set; }
    public int? Assists { get; set; }
    public int? MinionKills { get; set; }
    public int? TowerKills { get; set; }
    public int? DamageDelt { get; set; }
    public int? DamageTaken { get; set; }
    public int? GoldEarned { get; set; }
    public int? GoldSpentOn { get; set; }
    public int? GamesWon { get; set; }
    public int? GamesLost { get; set; }
    public List<AverageStatistic>? Stats { get; set; }
}
