using Quorvale.Api.Model;

namespace Quorvale.Server;

// A finished match with what it paid to whom, and the players' legends, who may have retired since.
sealed class PlayedMatch
{
    public required Match Match { get; init; }
    public required Dictionary<string, MatchRedeemRewardData> Rewards { get; init; }
    public List<Champion> Legends { get; set; } = [];
}
