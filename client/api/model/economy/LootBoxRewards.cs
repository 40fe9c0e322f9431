/*
 * Carries a list of loot box rewards as one API record; the list may be null.
 */
namespace Quorvale.Api.Model;

public class LootBoxRewards : ApiRecord
{
    public List<LootBoxReward>? Rewards { get; set; }
}
