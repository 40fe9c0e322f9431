using Quorvale.Api.Model;

namespace Quorvale.Server;

// The season and its rewards, each of which is claimed once.
sealed class Seasons(World world)
{
    public Season Current(Call call) => world.Season.Current();

    public SeasonProgress Progress(Call call) => world.Season.Of(call.Me);

    public ClaimedSeasonRewards ClaimAll(Call call) => Give(call.Me, Waiting(call.Me));

    // A reward that was claimed before, or is not reached yet, gives an empty list.
    public ClaimedSeasonRewards Claim(Call call)
    {
        string key = call["rewardKey"];
        if (!world.Season.Levels.Exists(level => level.Rewards!.Exists(reward => reward.Key == key)))
            throw BadCall.Missing("reward");
        return Give(call.Me, Waiting(call.Me).Where(reward => reward.Key == key));
    }

    IEnumerable<LootBoxReward> Waiting(Player player) =>
        SeasonProgress.GetUnclaimedRewards(world.Season.Of(player), world.Season.Levels, player.Profile.HasMembership == true);

    ClaimedSeasonRewards Give(Player player, IEnumerable<LootBoxReward> rewards)
    {
        var given = rewards.ToList().ConvertAll(reward => Hand(player, reward));
        world.Season.Claim(player, given.Select(reward => reward.Key!));
        return new() { Rewards = given };
    }

    LootBoxReward Hand(Player player, LootBoxReward reward)
    {
        if (world.Tables.Looks.Find(look => look.Key == (reward.SkinKey ?? reward.EmoteKey)) is { } look)
            reward = HandLook(player, look, reward.Key!);
        player.Receive(reward);
        return reward;
    }

    // Gives the look to the first legend that can use it, or else refunds it in gems.
    LootBoxReward HandLook(Player player, Look look, string rewardKey)
    {
        var legend = player.Legends.Find(legend => look.Fits(legend) && !look.IsOwnedBy(legend));
        if (legend != null)
            look.GiveTo(legend);
        var reward = look.AsReward(legend);
        reward.Key = rewardKey;
        reward.Gems = legend == null ? (int)(look.Cost * world.Tables.Season.RefundShare) : null;
        return reward;
    }
}
