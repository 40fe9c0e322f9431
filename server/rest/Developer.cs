using Quorvale.Api.Model;

namespace Quorvale.Server;

// Commands that put the player's own account into the state that a tutorial chapter or a manual test needs.
sealed class Developer(World world)
{
    Dictionary<string, Action<Player>> Commands =>
        new()
        {
            ["tutorial2LootBox"] = me => me.Receive(new() { Lootboxes = 2 }),
            ["giveGemsAndGold"] = me => me.Receive(new() { Gems = 1000, Coins = 10_000 }),
            ["giveSeasonExperience"] = me => world.Season.Gain(me, 500),
            ["resetSeasonProgress"] = world.Season.Restart,
            ["setForTownTutorial"] = me => Newcomer.StartOver(world, me, "goblinTutorial1"),
            ["setForUnlockBuildingTutorial"] = me =>
            {
                Newcomer.StartOver(world, me, "goblinTutorial1", "firstRealGame");
                AccountLevels.Rise(me, world.Tables.Accounts);
            },
        };

    public StatusResponse Run(Call call)
    {
        if (!Commands.TryGetValue(call["command"], out var command))
            throw BadCall.Missing("command");
        command(call.Me);
        return Answers.Done;
    }
}
