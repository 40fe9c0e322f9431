using Quorvale.Api.Model;

namespace Tests;

public class LobbyTests : ServerTest
{
    [Fact]
    public async Task Simulated_players_in_a_lobby_wait_for_a_player_get_ready_and_start()
    {
        var player = await SignUp();
        var lobby = (await player.Get<LobbiesList>("/party/lobbies")).Lobbies!.Find(lobby => lobby.MatchKey == null)!;
        await player.Post<StatusResponse>("/party/lobby/join/" + lobby.Key);
        Clock.Turn(5);
        string? me = (await player.Get<Profile>("/user")).Key;
        Assert.Equal([me], (await player.Get<Party>("/party")).Users!.Where(user => user.IsReady != true).Select(user => user.Key));
        await player.Post<StatusResponse>("/party/lobby/ready");
        Clock.Turn(5);
        Assert.Equal((await player.Get<Party>("/party")).MatchKey, (await player.Get<Match>("/match/current")).Key);
    }

    [Fact]
    public async Task Simulated_players_start_without_somebody_who_leaves_before_being_ready()
    {
        var (ada, bo) = (await SignUp(), await SignUp());
        var lobby = (await ada.Get<LobbiesList>("/party/lobbies")).Lobbies!.Find(lobby => lobby.MatchKey == null)!;
        await bo.Post<StatusResponse>("/party/lobby/join/" + lobby.Key);
        await ada.Post<StatusResponse>("/party/lobby/join/" + lobby.Key);
        await ada.Post<StatusResponse>("/party/lobby/ready");
        await Pass(10, ada, bo);
        await bo.Post<SuccessResponse>("/party/leave");
        await Pass(7, ada);
        Assert.NotNull(await ada.Get<Match?>("/match/current"));
    }

    [Fact]
    public async Task Guests_join_an_open_lobby_which_is_closed_while_it_plays_and_can_play_again()
    {
        var (ada, bo) = (await SignUp(), await SignUp());
        string? lobby = (await ada.Post<Party>("/party/createlobby")).Key;
        await Pass(25, ada);
        for (int round = 0; round < 2; round++)
        {
            Assert.Equal([false, true, true, true], (await ada.Get<Party>("/party")).Users!.Select(user => user.IsReady));
            await ada.Post<StatusResponse>("/party/lobby/ready");
            Assert.True(await ada.Try("POST /party/lobby/start"));
            Assert.Contains("started", (await bo.Post<StatusResponse>("/party/lobby/join/" + lobby)).Message);

            var match = await ada.Get<Match>("/match/current");
            Assert.Equal((2, 2), (match.TeamAUsers!.Count, match.TeamBUsers!.Count));
            Server.World.Change(() => Server.World.Matches.End(match.Key!, new() { Winner = 0, Reason = "core" }));
            await Pass(4, ada);
        }
        Assert.True(await bo.Try("POST /party/lobby/join/" + lobby));
    }

    [Theory]
    [InlineData("heartbeat", 80)]
    [InlineData("decline", 25)]
    [InlineData("accept leave", 25)]
    public async Task Guests_come_in_place_of_a_friend_who_does_not_answer_declines_or_leaves(string doings, int seconds)
    {
        var (ada, bo) = (await SignUp(), await SignUp());
        await ada.Post<PartyInviteResponse>("/party/invite/" + (await bo.Get<Profile>("/user")).Key);
        await ada.Post<Party>("/party/createlobby");
        foreach (string doing in doings.Split(' '))
        {
            await bo.Send("POST /party/" + doing);
            await Pass(seconds, ada, bo);
        }
        Assert.Equal(4, (await ada.Get<Party>("/party")).Users!.Count);
    }

    [Fact]
    public async Task No_guest_joins_two_friends()
    {
        var (ada, bo) = (await SignUp(), await SignUp());
        await bo.Post<StatusResponse>("/party/lobby/join/" + (await ada.Post<Party>("/party/createlobby")).Key);
        await Pass(25, ada, bo);
        Assert.Equal(2, (await ada.Get<Party>("/party")).Users!.Count);
    }

    [Fact]
    public async Task Every_player_of_a_team_needs_a_lane()
    {
        var ada = await SignUp();
        string? lobby = (await ada.Post<Party>("/party/createlobby")).Key;
        for (int i = 0; i < 5; i++)
            await (await SignUp()).Post<StatusResponse>("/party/lobby/join/" + lobby);
        var party = await ada.Get<Party>("/party");
        foreach (string player in party.TeamBUsers!)
            Assert.True(await ada.Try($"POST /party/lobby/team/{player}/0"));
        Server.World.Change(() =>
            Server.World.Parties.Lobbies.Single(each => each.Key == lobby).Users!.ForEach(user => user.IsReady = true)
        );
        Assert.Contains("five", (await ada.Post<StatusResponse>("/party/lobby/start")).Message);
        await ada.Post<StatusResponse>($"/party/lobby/team/{party.TeamBUsers[0]}/1");
        Assert.True(await ada.Try("POST /party/lobby/start"));
    }

    [Fact]
    public async Task Nobody_waits_in_a_match_for_somebody_who_was_ready_and_has_closed_the_game()
    {
        var (ada, bo) = (await SignUp(), await SignUp());
        await bo.Post<StatusResponse>("/party/lobby/join/" + (await ada.Post<Party>("/party/createlobby")).Key);
        await ada.Post<StatusResponse>("/party/lobby/ready");
        await bo.Post<StatusResponse>("/party/lobby/ready");
        await Pass(7, ada);
        Assert.Equal("Not everybody is ready", (await ada.Post<StatusResponse>("/party/lobby/start")).Message);
        Assert.Equal([true, false], (await ada.Get<Party>("/party")).Users!.Select(user => user.IsReady));
        await bo.Post<StatusResponse>("/party/lobby/ready");
        Assert.True(await ada.Try("POST /party/lobby/start"));
    }

    [Fact]
    public async Task Somebody_else_leads_a_lobby_whose_leader_has_gone()
    {
        var (ada, bo) = (await SignUp(), await SignUp());
        string? lobby = (await ada.Post<Party>("/party/createlobby")).Key,
            keyOfAda = (await ada.Get<Profile>("/user")).Key;
        await bo.Post<StatusResponse>("/party/lobby/join/" + lobby);
        await Pass(10, bo);
        Assert.Equal(keyOfAda, (await bo.Get<Party>("/party")).Leader!.Key);
        await Pass(6, bo);
        Assert.True(await bo.Try("POST /party/lobby/kick/" + keyOfAda));
    }

    [Fact]
    public async Task An_invitation_that_nobody_answers_ends_or_is_withdrawn()
    {
        var (ada, bo) = (await SignUp(), await SignUp());
        string? keyOfBo = (await bo.Get<Profile>("/user")).Key;
        await ada.Post<Party>("/party/createlobby");
        await ada.Post<PartyInviteResponse>("/party/invite/" + keyOfBo);
        await Pass(30, ada, bo);
        Assert.True(await ada.Try("POST /party/lobby/kick/" + keyOfBo));
        Assert.Null((await bo.Get<Party>("/party")).Key);

        await ada.Post<PartyInviteResponse>("/party/invite/" + keyOfBo);
        await Pass(40, ada, bo);
        Assert.Contains((await bo.Get<Party>("/party")).Users!, user => user.Key == keyOfBo);
        await Pass(21, ada, bo);
        Assert.Null((await bo.Post<Party>("/party/accept")).Key); // too late
        await Pass(25, ada); // guests come instead
        await ada.Post<StatusResponse>("/party/lobby/ready");
        Assert.True(await ada.Try("POST /party/lobby/start"));
    }

    [Fact]
    public async Task A_player_leads_friends_into_a_lobby_and_starts()
    {
        var (ada, bo) = (await SignUp(), await SignUp());
        string? keyOfBo = (await bo.Get<Profile>("/user")).Key;
        await ada.Post<Party>("/party/createlobby");
        await ada.Post<PartyInviteResponse>("/party/invite/" + keyOfBo);
        Assert.Equal(2, (await ada.Post<PartyInviteResponse>("/party/invite/" + keyOfBo)).Party!.Users!.Count);
        Assert.False(await bo.Try("POST /party/invite/" + keyOfBo));
        await ada.Post<PartyInviteResponse>("/party/invite/player-wobbleWand");
        await bo.Post<Party>("/party/accept");
        Clock.Turn(5);
        Assert.False(await bo.Try("POST /party/lobby/start"));
        Assert.False(await ada.Try("POST /party/lobby/start"));
        await ada.Post<StatusResponse>("/party/lobby/ready");
        await bo.Post<StatusResponse>("/party/lobby/ready");
        foreach (var guest in (await ada.Get<Party>("/party")).Users!.Where(user => user.IsReady != true))
            await ada.Post<StatusResponse>("/party/lobby/kick/" + guest.Key);
        Assert.True(await ada.Try("POST /party/lobby/start"));
        var match = await ada.Get<Match>("/match/current");
        Assert.Equal(2, match.TeamAUsers!.Count + match.TeamBUsers!.Count);

        // there was nobody else on that side
        await bo.Post<Match>($"/match/{match.Key}/resign");
        Assert.Equal("null", (await ada.Send("GET /match/current")).Text);
        Assert.True((await ada.Post<MatchRedeemRewardData>($"/match/{match.Key}/redeemreward")).DidWin);
    }
}
