using Quorvale.Api.Model;

namespace Tests;

public class CompanyTests : ServerTest
{
    [Fact]
    public async Task Simulated_players_keep_a_lone_player_company()
    {
        var player = await SignUp();
        var friends = await player.Get<FriendsResponse>("/friend");
        Assert.Contains(friends.Friends!, friend => friend.IsOnline == true);
        await player.Get<StatusResponse>("/friend/accept/" + friends.FriendRequests!.Single().Key);
        await player.Get<StatusResponse>("/friend/request/player-sirPudding");
        Clock.Turn(5);
        friends = await player.Get<FriendsResponse>("/friend");
        Assert.Equal(5, friends.Friends!.Count);
        Assert.Empty(friends.FriendRequests!);
        Assert.Empty(friends.FriendRequestsSent!);
        Assert.NotEmpty((await player.Get<MatchesResponse>("/match/spectate")).Matches!);

        // a friend invites, and lets the player lead
        await Pass(60, player);
        var party = (await player.Get<UserStateBundle>("/user/state")).Party!;
        Assert.Equal([true, false], party.Users!.Select(user => user.AcceptedInvite));
        party = await player.Post<Party>("/party/accept");
        string? me = (await player.Get<Profile>("/user")).Key;
        Assert.Equal((me, false), (party.Leader!.Key, party.IsLobby));
        Assert.Equal(2, (await player.Get<Loadout>("/loadout/" + party.TeamALoadoutKey)).Users!.Count);

        // the simulated players in a lobby get ready, and start once the player is ready too
        var lobby = (await player.Get<LobbiesList>("/party/lobbies")).Lobbies!.Single();
        await player.Post<StatusResponse>("/party/lobby/join/" + lobby.Key);
        Clock.Turn(5);
        Assert.Equal([me], (await player.Get<Party>("/party")).Users!.Where(user => user.IsReady != true).Select(user => user.Key));
        await player.Post<StatusResponse>("/party/lobby/ready");
        Clock.Turn(5);
        Assert.Equal((await player.Get<Party>("/party")).MatchKey, (await player.Get<Match>("/match/current")).Key);
    }

    [Fact]
    public async Task A_friend_stays_in_a_party_and_a_party_that_breaks_up_leaves_the_queue()
    {
        var (ada, bo) = (await SignUp(), await SignUp());
        await bo.Get<Profile>("/user");
        await ada.Post<PartyInviteResponse>("/party/invite/player-crumbLord");
        await Pass(65, ada, bo); // by now he would have asked Bo along
        Assert.Equal(2, (await ada.Get<Party>("/party")).Users!.Count);

        await ada.Post<SuccessResponse>("/matchmaking/join");
        await ada.Post<SuccessResponse>("/party/leave");
        Assert.Equal(0, (await ada.Get<MatchMakingStatus>("/matchmaking/status")).NumberInQueue);
        await Pass(60, bo);
        Assert.Equal("CrumbLord", (await bo.Get<Party>("/party")).Leader!.Username);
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
        Clock.Turn(5);
        Assert.True(await ada.Try("POST /party/lobby/start"));
        var match = await ada.Get<Match>("/match/current");
        Assert.Equal(3, match.TeamAUsers!.Count + match.TeamBUsers!.Count);

        // there was nobody else on that side
        await bo.Post<Match>($"/match/{match.Key}/resign");
        Assert.Equal("null", (await ada.Send("GET /match/current")).Text);
        Assert.True((await ada.Post<MatchRedeemRewardData>($"/match/{match.Key}/redeemreward")).DidWin);
    }
}
