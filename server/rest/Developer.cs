using Quorvale.Api.Model;

namespace Quorvale.Server;

// Commands that put the player's own account into the state that a manual test needs, and the present of the town's last lesson. Only a
// server for developers obeys the others.
sealed class Developer(World world)
{
    const string Present = "tutorial2LootBox";

    Dictionary<string, Action<Player>> Commands =>
        new()
        {
            [Present] = GivePresent,
            ["giveGemsAndGold"] = me =>
            {
                me.Receive(new() { Gems = 1000, Coins = 10_000 });
                me.Profile.LegendTokens++;
            },
            ["giveSeasonExperience"] = me => world.Season.Gain(me, 500),
            ["resetSeasonProgress"] = world.Season.Restart,
            ["setForTownTutorial"] = me => Newcomer.StartOver(world, me, "goblinTutorial1"),
            ["setForUnlockBuildingTutorial"] = me =>
            {
                Newcomer.StartOver(world, me, "goblinTutorial1", "firstRealGame");
                AccountLevels.Rise(me);
            },
        };

    public StatusResponse Run(Call call)
    {
        string name = call["command"];
        if (!Commands.TryGetValue(name, out var command) || !world.AllowsCheats && name != Present)
            throw BadCall.Missing("command");
        command(call.Me);
        return Answers.Done;
    }

    // Once for each player. Whoever repeats the lesson opens what is left of it.
    void GivePresent(Player me)
    {
        if (!me.HasPresent || world.AllowsCheats)
            me.Receive(new() { Lootboxes = 2 });
        else if (me.LootBoxes.GetValueOrDefault("basic") == 0)
            throw new Refusal("The present has been opened");
        me.HasPresent = true;
    }
}
