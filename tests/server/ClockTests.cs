/*
 * Checks that a wrong or changed clock costs a player nothing. The first test plays at the right
 * time, restarts the server under a wrong date, plays there too, and restarts at the right time to
 * compare. The second moves the clock while the server runs, during a search and during a match.
 * Restart gives back a player object that later calls must use in place of the old one.
 */
using Quorvale.Api.Model;

namespace Tests;

// The machine's clock is wrong for a while, or is set.
public sealed class ClockTests : ServerTest
{
    const int Day = 24 * 60 * 60;

    /// <summary>
    /// A new id each time makes each call an order of its own.
    /// </summary>
    static string Order(string storeId) => $"POST /store/{storeId}/buy/{Guid.NewGuid()}";

    [Theory]
    [InlineData("1970-01-01")]
    [InlineData("2023-12-26")]
    [InlineData("2026-12-25T23:00Z")]
    [InlineData("2027-02-04")]
    [InlineData("2036-12-26")]
    [InlineData("2100-01-01")]
    public async Task A_clock_that_was_wrong_for_one_start_costs_nothing(string wrong)
    {
        var player = await SignUp();
        var legend = (await player.Get<ChampionsResponse>("/champion")).Champions![0];
        ChangeOwner(me =>
        {
            Server.World.Season.Gain(me, 5000);
            me.Progression.UnlockedBuildings!.AddRange(["alchemist", "smithy"]);
            legend = me.Legends[0];
            me.Legends[1].TrainingPoints = me.Profile.Coins = 10_000;
        });
        string claimed = (await player.Get<Season>("/season")).SeasonRewards![0].Rewards![0].Key!;
        Assert.True(await player.Try("POST /season/claim/" + claimed));
        Assert.True(await player.Try($"POST /training/{legend.Key}/mana"));
        Assert.True(await player.Try(Order("membership_standard")));
        Assert.True(await player.Try(Order("test.gems1")));
        await player.Get<Offers>("/offer");
        var season = await player.Get<SeasonProgress>("/season/progress");

        var right = Clock.GetUtcNow();
        Clock.Set(DateTimeOffset.Parse(wrong));
        player = await Restart(player);
        await player.Get<SeasonProgress>("/season/progress");
        // However far the date has jumped, the wait must be at least a second and at most one full
        // period.
        Assert.InRange((await player.Get<Offers>("/offer")).TimeTillRefresh!.Value, 1, Offers.SecondsToRefresh);
        await player.Post<StatusResponse>("/user/readnews");
        // The answers to these two orders are left open; what counts is the state once the clock
        // is right again.
        await player.Try(Order("membership_standard"));
        await player.Try(Order("test.gems4"));
        string trained = "";
        ChangeOwner(me => trained = me.Legends[1].Key!);
        Assert.True(await player.Try($"POST /training/{trained}/armor"));

        Clock.Set(right);
        player = await Restart(player);
        Assert.Equal(season.CurrentExperience, (await player.Get<SeasonProgress>("/season/progress")).CurrentExperience);
        Assert.InRange((await player.Get<Offers>("/offer")).TimeTillRefresh!.Value, 1, Offers.SecondsToRefresh);
        var profile = await player.Get<Profile>("/user");
        Assert.True(profile.HasMembership);
        // Dates in this form sort as text. The .999 allows for the rest of the same second, while
        // a date kept from a later, wrong clock would fail.
        Assert.False(string.CompareOrdinal(profile.NewsReadDate, $"{right:s}.999Z") > 0);
        Clock.Turn(60);
        foreach (var training in (await player.Get<AllTraining>("/training")).Training!)
            Assert.True(await player.Try($"POST /training/{training.Key}/finalize"));
        Clock.Turn(Day);
        Assert.True(await player.Try(Order("test.gems1")));
        Assert.True(await player.Try(Order("test.gems4")));
        // That makes 31 days and a minute since the right date. The order under the wrong date
        // must not stretch the membership beyond this.
        Clock.Turn(30 * Day);
        Assert.False((await player.Get<Profile>("/user")).HasMembership);
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(40 * 24)]
    public async Task Setting_the_clock_ends_no_search_and_leaves_the_matches_as_long_and_in_order(int hours)
    {
        var player = await SignUp();
        await player.Post<SuccessResponse>("/matchmaking/join");
        await Pass(5, player);
        var right = Clock.GetUtcNow();
        Clock.Set(right.AddHours(hours));
        Assert.Equal(5, (await player.Get<UserStateBundle>("/user/state")).MatchMakingStatus!.SecondsInQueue);
        await Pass(5, player);
        var match = (await player.Get<UserStateBundle>("/user/state")).CurrentMatch!;

        Clock.Turn(300);
        Clock.Set(Clock.GetUtcNow().AddHours(hours));
        Assert.True(await player.Try($"POST /match/{match.Key}/resign"));
        match = (await player.Get<MatchesResponse>("/match/history")).Matches!.Single();
        Assert.Equal("05:00", TimeHelpers.TimeDifference(match.DateStarted, match.DateFinished));
        // The finish carries the time of the changed clock, so the start must have moved along
        // with it for the length to stay at five minutes.
        Assert.Equal($"{Clock.GetUtcNow():s}.000Z", match.DateFinished);

        // With 40 * 24 hours the first match is dated about 80 days after the next one, yet the
        // one played last must be listed first.
        Clock.Set(right);
        var next = await player.Post<Match>("/match/level/level1");
        Assert.True(await player.Try($"POST /match/{next.Key}/resign"));
        Assert.Equal([next.Key, match.Key], (await player.Get<MatchesResponse>("/match/history")).Matches!.Select(played => played.Key));
    }

    /// <summary>
    /// The edit runs inside World.Change. Single throws unless exactly one player isn't simulated,
    /// so this suits tests with one sign-up.
    /// </summary>
    void ChangeOwner(Action<Quorvale.Server.Player> change) =>
        Server.World.Change(() => change(Server.World.Players.Open(Server.World.Players.All.Single(player => !player.IsSimulated).Key)));
}
