using Quorvale.Api.Model;
using Quorvale.Server;

namespace Tests;

public class MatchTests : ServerTest
{
    [Fact]
    public async Task A_player_queues_plays_and_is_paid()
    {
        var player = await SignUp();
        await player.Post<SuccessResponse>("/matchmaking/join");
        for (int second = 0; second < 10; second++, Clock.Turn(1))
        {
            var waiting = await player.Get<UserStateBundle>("/user/state");
            Assert.Equal((true, second), (waiting.MatchMakingStatus!.IsInQueue, waiting.MatchMakingStatus.SecondsInQueue));
            Assert.Null(waiting.CurrentMatch);
        }
        var state = await player.Get<UserStateBundle>("/user/state");
        Assert.False(state.MatchMakingStatus!.IsInQueue);
        var match = state.CurrentMatch!;
        Assert.Equal("127.0.0.1", match.GameServerIP);
        Assert.True(Match.IsOtherUsersInMatch(match));
        Assert.Equal(5, match.Level!.NumLegends);
        await player.Post<Match>($"/match/{match.Key}/ready");
        Assert.False(await player.Try($"POST /match/{match.Key}/redeemreward"));

        var before = await player.Get<Profile>("/user");
        End(match, winner: 0, minutes: 15);
        Assert.Null((await player.Get<UserStateBundle>("/user/state")).CurrentMatch);
        var paid = await player.Post<MatchRedeemRewardData>($"/match/{match.Key}/redeemreward");
        Assert.True(paid.DidWin);
        Assert.Equal(before.Coins + paid.Rewards!.Sum(line => line.Coins ?? 0), paid.CurrentCoins);
        Assert.Equal(before.Gems + paid.Rewards!.Sum(line => line.Gems ?? 0), paid.CurrentGems);
        Assert.True(paid.CurrentElo > paid.PreviousElo);

        player = await Restart(player);
        var again = await player.Post<MatchRedeemRewardData>($"/match/{match.Key}/redeemreward");
        Assert.Equal(paid.ToJson(), again.ToJson());
        var after = await player.Get<Profile>("/user");
        Assert.Equal((paid.CurrentCoins, paid.CurrentGems), (after.Coins, after.Gems));
        Assert.Equal((paid.CurrentExperience, paid.CurrentElo), (after.Experience, after.TrueElo));
        Assert.Equal(match.Key, (await player.Get<MatchesResponse>("/match/history")).Matches!.Single().Key);
    }

    [Fact]
    public async Task Nobody_simulated_plays_in_two_matches_that_can_be_watched()
    {
        TestPlayer[] people = [await SignUp(), await SignUp()];
        await people[0].Post<SuccessResponse>("/matchmaking/join");
        await Pass(12, people);
        await people[1].Post<SuccessResponse>("/matchmaking/join/coop");
        await Pass(12, people);
        var matches = (await people[0].Get<MatchesResponse>("/match/spectate")).Matches!;
        Assert.Equal(4, matches.Count);
        var names = matches.SelectMany(match => match.TeamAUsers!.Concat(match.TeamBUsers!)).Select(user => user.Username).ToList();
        Assert.Equal(names.Distinct(), names);
    }

    [Fact]
    public async Task A_finished_level_is_recorded_and_pays_once_for_each_difficulty()
    {
        var player = await SignUp();
        var coins = new List<int?>();
        foreach (string difficulty in (string[])["hard", "hard", "insane"])
        {
            var match = await player.Post<Match>("/match/level/level1/" + difficulty);
            Assert.Equal("MossBeard", match.TeamBUsers!.Single().Username);
            End(match, winner: 0, minutes: 10);
            var paid = await player.Post<MatchRedeemRewardData>($"/match/{match.Key}/redeemreward");
            coins.Add(paid.Rewards!.Find(line => line.ReasonTitle == "Campaign Reward")?.Coins);
        }
        Assert.Equal([225, null, 375], coins);
        var progress = (await player.Get<CampaignProgress>("/user/campaign")).Levels!.Single();
        Assert.Equal(("level1", true), (progress.LevelId, progress.IsCompleted));
        Assert.Equal(["hard", "insane"], progress.DifficultiesCompleted);
    }

    [Theory]
    [InlineData("goblinTutorial1", "firstRealGame")]
    [InlineData("firstRealGame")]
    public async Task Who_wins_the_first_battle_has_a_key(params string[] levels)
    {
        var player = await SignUp();
        foreach (string level in levels)
            End(await player.Post<Match>("/match/level/" + level), winner: 0, minutes: 2);
        Assert.Equal(1, (await player.Get<Progression>("/progression")).Keys);
        Assert.True((await player.Post<StatusResponse>("/progression/gym")).Success);
        Assert.False((await player.Post<StatusResponse>("/progression/smithy")).Success);
    }

    [Fact]
    public async Task No_foe_looks_like_a_legend_of_the_player()
    {
        var player = await SignUp();
        var profile = await player.Get<Profile>("/user");
        var healer = Server.World.Players.Find(profile.Key)!.Legends.Find(legend => legend.ChampionClass == "healer")!;
        foreach (string worn in new[] { "default", "healer-jade" })
        {
            healer.CurrentSkin = worn;
            var match = await player.Post<Match>("/match/level/level1");
            var looks = new List<(string?, string?)>();
            foreach (var loadout in new[] { match.TeamALoadoutFrozen!, match.TeamBLoadoutFrozen! })
            foreach (string key in Game.GetLegendKeysFromLoadout(loadout))
            {
                var legend = await player.Get<Champion>("/champion/" + key);
                looks.Add((legend.ChampionClass, legend.CurrentSkin));
            }
            Assert.Equal(10, looks.Count);
            Assert.Equal(looks.Distinct(), looks);
        }
        // whoever they meet, simulated players have something to change into
        var simulated = Server.World.Players.All.Where(other => other.IsSimulated).SelectMany(other => other.Legends);
        Assert.All(simulated, legend => Assert.NotEmpty(legend.Skins!));
    }

    [Fact]
    public async Task Two_players_who_queue_meet_and_one_who_vanished_does_not_wait()
    {
        var (ada, bo, gone) = (await SignUp(), await SignUp(), await SignUp());
        foreach (var player in new[] { gone, ada, bo })
            await player.Post<SuccessResponse>("/matchmaking/join/solo");
        for (int second = 0; second < 10; second++, Clock.Turn(1))
            Assert.Equal(second < 6 ? 3 : 2, await Waiting(ada, bo));
        Assert.Equal(0, await Waiting(ada, bo));
        var match = await ada.Get<Match>("/match/current");
        Assert.Equal(match.Key, (await bo.Get<Match>("/match/current")).Key);
        Assert.Equal(2, match.TeamAUsers!.Count + match.TeamBUsers!.Count);
    }

    [Fact]
    public async Task Who_was_killed_in_the_queue_comes_back_to_the_town()
    {
        var player = await SignUp();
        await player.Post<SuccessResponse>("/matchmaking/join");
        Clock.Turn(30);

        var state = await player.Get<UserStateBundle>("/user/state");
        Assert.Equal((false, null), (state.MatchMakingStatus!.IsInQueue, state.CurrentMatch));
    }

    [Fact]
    public async Task Who_leaves_a_mate_alone_has_lost_at_once_and_shares_no_victory()
    {
        var (ada, bo) = (await SignUp(), await SignUp());
        foreach (var player in new[] { ada, bo })
            await player.Post<SuccessResponse>("/matchmaking/join/duo");
        await Pass(10, ada, bo);
        var match = await ada.Get<Match>("/match/current");
        Assert.Equal(2, match.TeamAUsers!.Count);

        await bo.Post<Match>($"/match/{match.Key}/resign");
        var lost = await bo.Post<MatchRedeemRewardData>($"/match/{match.Key}/redeemreward");
        Assert.False(lost.DidWin);
        End(match, winner: 0, minutes: 15);

        Assert.True((await ada.Post<MatchRedeemRewardData>($"/match/{match.Key}/redeemreward")).DidWin);
        Assert.Equal(lost.ToJson(), (await bo.Post<MatchRedeemRewardData>($"/match/{match.Key}/redeemreward")).ToJson());
        Assert.Equal(lost.CurrentElo, (await bo.Get<Profile>("/user")).TrueElo);
    }

    [Fact]
    public async Task Two_parties_meet_with_the_loadouts_that_they_share()
    {
        var (ada, bo) = (await SignUp(), await SignUp());
        await ada.Post<PartyInviteResponse>("/party/invite/player-wobbleWand");
        await bo.Post<PartyInviteResponse>("/party/invite/player-gooseBoss");
        await Pass(3, ada, bo);
        var shared = new List<string?>();
        foreach (var leader in new[] { ada, bo })
        {
            shared.Add((await leader.Get<Loadout>("/loadout/" + (await leader.Get<Party>("/party")).TeamALoadoutKey)).Jun);
            await leader.Post<SuccessResponse>("/matchmaking/join");
        }
        await Pass(10, ada, bo);

        var match = await ada.Get<Match>("/match/current");
        Assert.Equal(shared, [match.TeamALoadoutFrozen!.Jun, match.TeamBLoadoutFrozen!.Jun]);
    }

    [Fact]
    public async Task A_finished_match_still_shows_a_legend_who_has_retired()
    {
        var player = await SignUp();
        var legend = (await player.Get<ChampionsResponse>("/champion")).Champions![0];
        Assert.True(await player.Try($"POST /offer/hire/{(await player.Get<Offers>("/offer/onboarding")).Champions![0].Key}"));
        var match = await player.Post<Match>("/match/level/level1");
        End(match, winner: 0, minutes: 10);
        Assert.True(await player.Try("POST /offer/sell/" + legend.Key));

        player = await Restart(player);
        Assert.Equal(legend.Key, (await player.Get<Loadout>("/loadout/" + match.TeamALoadout)).Top);
        Assert.Equal(legend.Name, (await player.Get<Champion>("/champion/" + legend.Key)).Name);
    }

    static async Task<int?> Waiting(params TestPlayer[] players)
    {
        int? number = null;
        foreach (var player in players)
            number = (await player.Get<UserStateBundle>("/user/state")).MatchMakingStatus!.NumberInQueue;
        return number;
    }

    void End(Match match, int winner, double minutes)
    {
        Clock.Turn(minutes * 60);
        Server.World.Change(() => Server.World.Matches.End(match.Key!, new() { Winner = winner, Reason = "core" }));
    }
}
