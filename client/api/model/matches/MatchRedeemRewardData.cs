/*
 * Pairs values from before a match with those after it, so a change is current minus previous:
 * coins of 120 and 150 mean 30 more. If either side is null, the difference is null too, not zero.
 * `Rewards` breaks the result down by reason.
 */
namespace Quorvale.Api.Model;

// What a match earned: the player's values before and after it.
public class MatchRedeemRewardData : ApiRecord
{
    public int? PreviousExperience { get; set; }
    public int? CurrentExperience { get; set; }
    public int? PreviousLvl { get; set; }
    public int? CurrentLvl { get; set; }
    public int? PreviousElo { get; set; }
    public int? CurrentElo { get; set; }
    public int? PreviousCoins { get; set; }
    public int? CurrentCoins { get; set; }
    public int? PreviousGems { get; set; }
    public int? CurrentGems { get; set; }

    public bool? DidWin { get; set; }

    public int? PreviousSeasonExperience { get; set; }
    public int? CurrentSeasonExperience { get; set; }
    public int? PreviousSeasonLvl { get; set; }
    public int? CurrentSeasonLvl { get; set; }
    /// <summary>
    /// The season track alone has its next threshold here; the ordinary level has none.
    /// </summary>
    public int? SeasonExperienceForNextLevel { get; set; }

    public List<MatchReward>? Rewards { get; set; }
}
