/*
 * Checks what simulated players do around a real one: friend requests, party invitations, chat and
 * match histories. The tests call the server's routes as a client would, and let time go by with
 * Pass or Clock.Turn before they look at the outcome. The fixed keys, such as player-mossBeard,
 * must exist on the server.
 */
using Quorvale.Api.Model;

namespace Tests;

// What the simulated players do with a player.
public class CompanyTests : ServerTest
{
    [Fact]
    public async Task Simulated_players_get_in_touch_once_a_player_has_a_name()
    {
        var player = await SignUp();
        Assert.Contains((await player.Get<FriendsResponse>("/friend")).Friends!, friend => friend.IsOnline == true);
        // 400 seconds without a name bring nobody, though 310 are enough below once there is one.
        await Pass(400, player);
        Assert.Empty((await player.Get<FriendsResponse>("/friend")).FriendRequests!);
        Assert.Null((await player.Get<Party>("/party")).Key);

        string me = (await player.Post<Profile>("/user", """{"username": "Ada"}""")).Key!;
        await Pass(310, player);
        var request = (await player.Get<FriendsResponse>("/friend")).FriendRequests!.Single();
        await player.Get<StatusResponse>("/friend/deny/" + request.Key);

        // a friend invites, and lets the player lead
        var party = (await player.Get<UserStateBundle>("/user/state")).Party!;
        Assert.Equal([true, false], party.Users!.Select(user => user.AcceptedInvite));
        party = await player.Post<Party>("/party/accept");
        // Accepting makes the player the leader, although somebody else opened the party.
        Assert.Equal((me, false), (party.Leader!.Key, party.IsLobby));
        Assert.Equal(2, (await player.Get<Loadout>("/loadout/" + party.TeamALoadoutKey)).Users!.Count);
        await player.Post<SuccessResponse>("/party/leave");

        // whoever was turned down does not ask again
        for (int visit = 0; visit < 20; visit++)
        {
            // 20 visits of 60 seconds. New requests are denied as well, but only the sender of the
            // first is watched for.
            await Pass(60, player);
            foreach (var next in (await player.Get<FriendsResponse>("/friend")).FriendRequests!)
            {
                Assert.NotEqual(request.UserKeyWhoSentRequest, next.UserKeyWhoSentRequest);
                await player.Get<StatusResponse>("/friend/deny/" + next.Key);
            }
        }
    }

    [Fact]
    public async Task A_friend_stays_in_a_party_and_a_party_that_breaks_up_leaves_the_queue()
    {
        var (ada, bo) = (await SignUp(), await SignUp());
        // The name makes Bo someone whom simulated players invite, which could draw the two
        // friends away from Ada.
        await bo.Post<Profile>("/user", """{"username": "Boris"}""");
        await ada.Post<PartyInviteResponse>("/party/invite/player-crumbLord");
        await ada.Post<PartyInviteResponse>("/party/invite/player-wobbleWand");
        await Pass(310, ada, bo); // by now one of them would have asked Bo along
        Assert.Equal(3, (await ada.Get<Party>("/party")).Users!.Count);

        await ada.Post<SuccessResponse>("/matchmaking/join");
        await ada.Post<SuccessResponse>("/party/leave");
        // Ada queued together with her party, so leaving it must empty the queue.
        Assert.Equal(0, (await ada.Get<MatchMakingStatus>("/matchmaking/status")).NumberInQueue);
    }

    [Fact]
    public async Task A_request_is_accepted_and_cannot_be_repeated()
    {
        var player = await SignUp();
        Assert.True(await player.Try("GET /friend/request/player-sirPudding"));
        Assert.Contains("asked already", (await player.Get<StatusResponse>("/friend/request/player-sirPudding")).Message);
        Clock.Turn(5);
        // Five seconds are enough for a yes, which moves the key from the sent requests to the
        // friends.
        var friends = await player.Get<FriendsResponse>("/friend");
        Assert.Contains(friends.Friends!, friend => friend.UserKey == "player-sirPudding");
        Assert.Empty(friends.FriendRequestsSent!);
    }

    [Fact]
    public async Task The_hall_is_never_silent_answers_and_does_not_repeat_itself()
    {
        var player = await SignUp();
        var before = (await player.Get<ChatMessageHistory>("/chat")).Chat!;
        Assert.NotEmpty(before);
        await player.Post<SuccessResponse>("/chat", """{"message": "Hello!"}""");
        Clock.Turn(5);
        // The player's own line and one answer.
        Assert.Equal(before.Count + 2, (await player.Get<ChatMessageHistory>("/chat")).Chat!.Count);

        await Pass(1800, player);
        var chat = (await player.Get<ChatMessageHistory>("/chat")).Chat!;
        // Half an hour must bring the hall at least ten lines beyond the start, those two
        // included, but not above 100.
        Assert.InRange(chat.Count, before.Count + 10, 100);
        // Zip with Skip(1) pairs each line with the next: in A, B, A no pair is equal, so a line
        // may come back later.
        Assert.All(chat.Zip(chat.Skip(1)), pair => Assert.NotEqual(pair.First.Message, pair.Second.Message));
        // Order is stable, so lines with equal dates keep their places and only a line older than
        // the one before it fails.
        Assert.Equal(chat.Order(Comparer<ChatMessage>.Create((a, b) => string.CompareOrdinal(a.Date, b.Date))), chat);
    }

    [Fact]
    public async Task Everybody_has_a_past_that_can_be_looked_at_and_outlives_a_restart()
    {
        var player = await SignUp();
        var before = await Past();
        player = await Restart(player);
        Assert.Equal(before, await Past());

        // Reads the variable player anew at each call, so after the restart it uses the new
        // object. Fetching the loadouts and champions of the first match shows that its keys still
        // lead somewhere.
        async Task<List<string?>> Past()
        {
            var matches = (await player.Get<MatchesResponse>("/match/history/player-mossBeard")).Matches!;
            Assert.NotEmpty(matches);
            foreach (string? key in new[] { matches[0].TeamALoadout, matches[0].TeamBLoadout })
            foreach (string legend in Game.GetLegendKeysFromLoadout(await player.Get<Loadout>("/loadout/" + key)))
                await player.Get<Champion>("/champion/" + legend);
            return matches.ConvertAll(match => match.DateFinished);
        }
    }
}
