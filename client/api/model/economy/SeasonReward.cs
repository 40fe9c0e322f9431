namespace Quorvale.Api.Model;

// The rewards of one season level.
public class SeasonReward : ApiRecord
{
    public string? Key { get; set; }
    public List<LootBoxReward>? Rewards { get; set; }
}
