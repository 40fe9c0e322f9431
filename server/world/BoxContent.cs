/*
 * Draws a box's rewards one by one from weighted lists and gives each to the player as soon as it
 * is drawn. Give asks FromList, which follows nested lists until it reaches money or a look. The
 * calls share the rarest look so far, by which Give decides about the last reward, so each box
 * needs its own instance.
 */
using Quorvale.Api.Model;

namespace Quorvale.Server;

// Draws the rewards of one loot box and gives them to the player.
sealed class BoxContent(World world, LootBoxRules rules, Player player)
{
    // the table lists them from common to rare
    readonly List<string> rarities = [.. rules.Rarity.Keys];
    /// <summary>
    /// Index into the rarities; -1, below them all, until a look is drawn. Duplicates count too.
    /// </summary>
    int rarest = -1;

    public List<LootBoxReward> Give()
    {
        int promised = rarities.IndexOf(rules.Promise.Rarity);
        var rewards = new List<LootBoxReward> { FromList(rules.First) };
        while (rewards.Count < rules.Cards - 1)
            rewards.Add(FromList("any"));
        // With Within at 10 and nine plain boxes before, 9 + 1 >= 10 forces the last reward,
        // unless this box has already kept the promise.
        bool isDue = rarest < promised && player.PlainBoxes + 1 >= rules.Promise.Within;
        rewards.Add(isDue ? Look(LookKind.Skin, promised) : FromList("any"));
        // Must follow the last draw, which may have raised the rarest look and so resets the
        // count.
        player.PlainBoxes = rarest < promised ? player.PlainBoxes + 1 : 0;
        return rewards;
    }

    LootBoxReward FromList(string name)
    {
        var draw = Pick(rules.Draws[name], draw => draw.Weight);
        return draw switch
        {
            { List: { } other } => FromList(other),
            { RewardType: "skin" } => Look(LookKind.Skin),
            { RewardType: "emote" } => Look(LookKind.Emote),
            _ => Money(draw),
        };
    }

    LootBoxReward Money(BoxDraw draw)
    {
        var reward = new LootBoxReward
        {
            RewardType = draw.RewardType,
            Coins = Amount(draw.Coins),
            Gems = Amount(draw.Gems),
        };
        player.Receive(reward);
        return reward;
    }

    // Draws a look for one of the player's legends. A duplicate is refunded; if no look fits any legend, the box's first list is used.
    LootBoxReward Look(LookKind kind, int least = 0)
    {
        var choices = world
            .Tables.Looks.Where(look => look.Kind == kind && look.IsForSale && rarities.IndexOf(look.Rarity) >= least)
            .SelectMany(look => player.Legends.Where(look.Fits), (look, legend) => (look, legend))
            .ToLookup(choice => choice.look.Rarity);
        if (choices.Count == 0)
            return FromList(rules.First);
        // The rarity is drawn first, by weight among those that still have choices, then a pair of
        // look and legend evenly. So many looks of one rarity don't make it likelier.
        var (look, legend) = Pick([.. Pick([.. choices], rarity => rules.Rarity[rarity.Key])], _ => 1);
        rarest = Math.Max(rarest, rarities.IndexOf(look.Rarity));

        var reward = look.AsReward(legend);
        if (look.IsOwnedBy(legend))
            (reward.Coins, reward.Gems) = rules.Duplicate[look.Rarity];
        else
            look.GiveTo(legend);
        player.Receive(reward);
        return reward;
    }

    /// <summary>
    /// Both ends are included: [10, 20] can give 20, hence the + 1.
    /// </summary>
    int? Amount(List<int>? range) => range == null ? null : world.Dice.Next(range[0], range[1] + 1);

    T Pick<T>(List<T> choices, Func<T, int> weight)
    {
        // Weights 5, 3 and 2 give 0 to 9. A 6 becomes 1 after the first choice and -2 after the
        // second, which is taken.
        int left = world.Dice.Next(choices.Sum(weight));
        return choices.First(choice => (left -= weight(choice)) < 0);
    }
}
