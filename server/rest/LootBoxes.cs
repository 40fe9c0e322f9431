/*
 * Lists the player's loot boxes and opens them, taking one off the count and letting `BoxContent`
 * give the rewards.
 */
using Quorvale.Api.Model;

namespace Quorvale.Server;

sealed class LootBoxes(World world)
{
    public Lootboxes Mine(Call call)
    {
        var owned = call.Me.LootBoxes;
        // Goes through the kinds in the table, so one that the player has never owned is listed
        // with 0.
        var boxes = world.Tables.LootBoxes.Keys.Select(kind => new Lootbox { BoxType = kind, Count = owned.GetValueOrDefault(kind) });
        return new() { Boxes = [.. boxes] };
    }

    public LootBoxRewards Open(Call call)
    {
        string kind = call["boxType"];
        if (!world.Tables.LootBoxes.TryGetValue(kind, out var rules))
            throw BadCall.Missing("loot box");
        // A kind without an entry counts as 0, so the decrement below only meets existing entries
        // of at least 1.
        if (call.Me.LootBoxes.GetValueOrDefault(kind) < 1)
            throw new Refusal("You have no loot box left");
        call.Me.LootBoxes[kind]--;
        return new() { Rewards = new BoxContent(world, rules, call.Me).Give() };
    }
}
