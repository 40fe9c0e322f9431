/*
 * Lists the rewards of one claim, whether single or of all.
 */
namespace Quorvale.Api.Model;

public class ClaimedSeasonRewards : ApiRecord
{
    public List<LootBoxReward>? Rewards { get; set; }
}
