/*
 * Describes one season. Its dates stay unparsed strings, and the rewards of level n are at index n
 * − 1, so those of level 45 are at 44.
 */
namespace Quorvale.Api.Model;

public class Season : ApiRecord
{
    public const int LastLevel = 45;

    public string? Title { get; set; }
    public string? Key { get; set; }
    public string? StartDate { get; set; }
    public string? EndDate { get; set; }

    // One for each level, from level 1.
    public List<SeasonReward>? SeasonRewards { get; set; }
}
