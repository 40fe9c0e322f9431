namespace Quorvale.Api.Model;

// What one level of the season gives.
public class SeasonReward : ApiRecord
{
    public string? Key { get; set; }
    public List<LootBoxReward>? Rewards { get; set; }
}
