using Quorvale.Api.Model;

namespace Quorvale.Server;

// The season and its rewards, each of which is claimed once.
sealed class Seasons(World world)
{
    public Season Current(Call call) => world.Season.Current();

    public SeasonProgress Progress(Call call) => world.Season.Of(call.Me);

    public ClaimedSeasonRewards ClaimAll(Call call) => new() { Rewards = world.Season.Claim(call.Me) };

    // A reward that was claimed before, or is not reached yet, gives an empty list.
    public ClaimedSeasonRewards Claim(Call call)
    {
        string key = call["rewardKey"];
        if (!world.Season.Levels.Exists(level => level.Rewards!.Exists(reward => reward.Key == key)))
            throw BadCall.Missing("reward");
        return new() { Rewards = world.Season.Claim(call.Me, key) };
    }
}
