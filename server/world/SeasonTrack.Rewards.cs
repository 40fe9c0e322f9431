using Quorvale.Api.Model;

namespace Quorvale.Server;

// Giving players the rewards of the levels that they have reached, each once.
sealed partial class SeasonTrack
{
    // All that wait for the player, or only the one with this key.
    public List<LootBoxReward> Claim(Player player, string? rewardKey = null)
    {
        Of(player);
        return GiveWaiting(player, rewardKey);
    }

    List<LootBoxReward> GiveWaiting(Player player, string? rewardKey = null)
    {
        var given = SeasonProgress
            .GetUnclaimedRewards(player.Season, Levels, player.Profile.HasMembership == true)
            .Where(reward => rewardKey == null || reward.Key == rewardKey)
            .ToList()
            .ConvertAll(reward => Hand(player, reward));
        player.Season.ClaimedKeys!.AddRange(given.Select(reward => reward.Key!));
        Measure(player.Season);
        return given;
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
        reward.Gems = legend == null ? (int)(look.Cost * table.RefundShare) : null;
        return reward;
    }
}
