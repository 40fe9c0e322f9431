/*
 * Plays through training, offers, hiring, selling and season rewards against the running server.
 * Requests go through a TestPlayer, while the tests reach into Server.World for what they would
 * otherwise have to earn, such as buildings and coins. Time passes only where a test turns the
 * Clock, so waiting periods are exact. Each test signs up its own player and reads the results
 * back through the API.
 */
using Quorvale.Api.Model;

namespace Tests;

public class TownTests : ServerTest
{
    [Fact]
    public async Task A_legend_trains_for_as_long_as_it_takes()
    {
        Expect("turned down: There is no such training");
        var player = await SignUp();
        var legend = (await player.Get<ChampionsResponse>("/champion")).Champions![0];
        Unlock("smithy");
        // Send is used in place of Post because Post would fail the test on a refusal, and the
        // text of the refusal is wanted here. The smithy alone does not open mana training.
        var (_, refusal) = await player.Send($"POST /training/{legend.Key}/mana", null);
        Assert.Contains("Unlock this building first", refusal);
        Unlock("alchemist");
        var training = await player.Post<Training>($"/training/{legend.Key}/mana");
        Assert.Equal((0, 800), await Purse());
        // The training is still refused completion after 15 seconds and is granted it after 15 + 5
        // = 20.
        Clock.Turn(15);
        Assert.False(await player.Try($"POST /training/{training.Key}/finalize"));
        Clock.Turn(5);
        Assert.True(await player.Try($"POST /training/{training.Key}/finalize"));
        // A training pays out once, so finalizing it again is refused.
        Assert.False(await player.Try($"POST /training/{training.Key}/finalize"));
        legend = await player.Get<Champion>("/champion/" + legend.Key);
        Assert.Equal(0.02, legend.Stats!.Find(stat => stat.Name == "mana")!.Current);

        // Changes the server's own record of the player, found through the legend's owner, so no
        // building has to be earned.
        void Unlock(string building) => Server.World.Players.Find(legend.OwnerKey!)!.Progression.UnlockedBuildings!.Add(building);

        async Task<(int?, int?)> Purse()
        {
            var trained = await player.Get<Champion>("/champion/" + legend.Key);
            return (trained.TrainingPoints, (await player.Get<Profile>("/user")).Coins);
        }
    }

    [Fact]
    public async Task The_first_offers_begin_with_the_legends_that_the_onboarding_has_shown()
    {
        var player = await SignUp();
        var shown = (await player.Get<Offers>("/offer/onboarding")).Champions!;
        // Hiring the first legend takes it out of the offers, which is why the comparison below
        // skips it.
        Assert.True(await player.Try("POST /offer/hire/" + shown[0].Key + "/coins"));
        var offered = (await player.Get<Offers>("/offer")).Champions!;
        // With three legends shown and one hired, the first two offers must be the other two, in
        // the same order.
        Assert.Equal(shown.Skip(1).Select(legend => legend.Key), offered.Take(shown.Count - 1).Select(legend => legend.Key));
        Assert.Equal(3, offered.DistinctBy(legend => legend.ChampionClass).Count());
    }

    [Fact]
    public async Task Legends_are_hired_and_retire()
    {
        var player = await SignUp();
        var legends = (await player.Get<ChampionsResponse>("/champion")).Champions!;
        // The player starts with five legends and may not sell below that. Hiring the archer makes
        // six, so the later sale is allowed and leaves five again.
        Assert.Contains("five", (await player.Post<StatusResponse>("/offer/sell/" + legends[0].Key)).Message);
        var archer = (await player.Get<Offers>("/offer/onboarding")).Champions![0];
        Assert.True(await player.Try("POST /offer/hire/" + archer.Key + "/coins"));
        Assert.DoesNotContain((await player.Get<Offers>("/offer/onboarding")).Champions!, offer => offer.Key == archer.Key);
        Assert.Equal("Not enough coins", (await player.Post<StatusResponse>("/offer/buy/ogre")).Message);

        // The invitation gives the player a party, whose loadout is separate from the current one.
        // Both hold the first legend on top, and the sale has to clear both.
        await player.Post<PartyInviteResponse>("/party/invite/player-wobbleWand");
        string? shared = (await player.Get<Party>("/party")).TeamALoadoutKey;
        Assert.Equal(legends[0].Key, (await player.Get<Loadout>("/loadout/" + shared)).Top);
        var me = Server.World.Players.Find(legends[0].OwnerKey!)!;
        me.Progression.UnlockedBuildings!.Add("alchemist");
        me.Profile.Coins = 500;
        Assert.True(await player.Try($"POST /training/{legends[0].Key}/mana"));
        Assert.True(await player.Try("POST /offer/sell/" + legends[0].Key));
        Assert.Equal(500, (await player.Get<Profile>("/user")).Coins); // the training is refunded
        Assert.Equal("", (await player.Get<Loadout>("/loadout/current")).Top);
        Assert.Equal("", (await player.Get<Loadout>("/loadout/" + shared)).Top);
        Assert.Equal(5, (await player.Get<ChampionsResponse>("/champion")).Champions!.Count);
    }

    [Fact]
    public async Task What_was_earned_in_a_season_and_not_claimed_is_given_once_it_is_over()
    {
        var player = await SignUp();
        for (int matches = 0; matches < 3; matches++)
            await player.Post<StatusResponse>("/dev/giveSeasonExperience");
        // Claims one reward, so that the rest stay unclaimed when the season ends.
        Assert.Single((await player.Post<ClaimedSeasonRewards>("/season/claim/season1-1-s0")).Rewards!);
        var levels = (await player.Get<Season>("/season")).SeasonRewards!;
        // Adds up the coins of the rewards still open to a player without membership. Rewards
        // without coins are null and add nothing to the sum.
        int? waiting = SeasonProgress.GetUnclaimedRewards(await Progress(), levels, isMember: false).Sum(reward => reward.Coins);
        int? before = await Coins();

        // Sixty days in seconds, 5,184,000, which takes the clock past the end of the season.
        Clock.Turn(60 * 24 * 60 * 60);
        // The second restart shows that the waiting coins are paid once and not at every start.
        for (int visits = 0; visits < 2; visits++)
        {
            player = await Restart(player);
            Assert.Equal((before + waiting, 0), (await Coins(), (await Progress()).CurrentExperience));
        }

        Task<SeasonProgress> Progress() => player.Get<SeasonProgress>("/season/progress");

        async Task<int?> Coins() => (await player.Get<Profile>("/user")).Coins;
    }
}
