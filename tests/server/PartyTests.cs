/*
 * Plays through parties of two to five people over the server's HTTP interface, from invitation to
 * match. Arrive signs people up and notes their keys, Unite invites and accepts, and Members,
 * Shared and Count read back who belongs together and whose legends fill the lanes. Time moves
 * only when a test moves the clock: 11 seconds of Pass take a search into a match, and 3 let a
 * simulated friend answer. Pass polls just for the players it is given, so leaving somebody out is
 * how a test makes them absent.
 */
using Quorvale.Api.Model;

namespace Tests;

// People who play together.
public class PartyTests : ServerTest
{
    /// <summary>
    /// From each player to the key of their profile. Arrive fills it, and looking up a player who
    /// did not come from there throws.
    /// </summary>
    readonly Dictionary<TestPlayer, string> keys = [];

    async Task<TestPlayer[]> Arrive(int count)
    {
        var players = new TestPlayer[count];
        // The left side is evaluated first, so players[i] is set before the right side asks for
        // its profile.
        for (int i = 0; i < count; i++)
            keys[players[i] = await SignUp()] = (await players[i].Get<Profile>("/user")).Key!;
        return players;
    }

    Task<PartyInviteResponse> Invite(TestPlayer leader, TestPlayer guest) =>
        leader.Post<PartyInviteResponse>("/party/invite/" + keys[guest]);

    /// <summary>
    /// Each guest accepts before the next is invited, so they join in the order given. The accept
    /// names no party: it answers the invitation that the guest has.
    /// </summary>
    async Task Unite(TestPlayer leader, params TestPlayer[] guests)
    {
        foreach (var guest in guests)
        {
            await Invite(leader, guest);
            await guest.Post<Party>("/party/accept");
        }
    }

    /// <summary>
    /// Leaves out those who are invited but have not accepted, and gives an empty array when there
    /// is no party. The server's order is kept, and the tests rely on it: the leader comes first.
    /// </summary>
    static async Task<string[]> Members(TestPlayer player) =>
        [.. ((await player.Get<Party>("/party")).Users ?? []).Where(user => user.AcceptedInvite == true).Select(user => user.Key!)];

    /// <summary>
    /// The party only names its loadout, so this takes two requests, and the second counts as the
    /// player having seen the loadout.
    /// </summary>
    static async Task<Loadout> Shared(TestPlayer player) =>
        await player.Get<Loadout>("/loadout/" + (await player.Get<Party>("/party")).TeamALoadoutKey);

    // How many lanes each of them has.
    int[] Count(Loadout loadout, params TestPlayer[] players) =>
        [
            .. players.Select(player =>
                Server
                    .World.Players.Find(keys[player])!
                    .Legends.Count(legend => Loadout.GetChampionKeyListFromLoadout(loadout).Contains(legend.Key))
            ),
        ];

    [Fact]
    public async Task Everybody_leads_legends_of_their_own_and_keeps_them_when_another_leaves()
    {
        var players = await Arrive(3);
        var (ada, bo, cy) = (players[0], players[1], players[2]);
        await Unite(ada, bo);
        var duo = await Shared(ada);
        // Five lanes for two people: the leader gets the odd one. A third person below turns 3 and
        // 2 into 2, 2 and 1.
        Assert.Equal([3, 2], Count(duo, ada, bo));
        await Unite(ada, cy);
        var before = await Shared(ada);
        Assert.Equal([2, 2, 1], Count(before, ada, bo, cy));

        // what somebody has chosen stays
        (before.Top, before.Jun) = (before.Jun, before.Top);
        await ada.Send("POST /loadout/" + before.Key, before.ToJson());
        await bo.Post<SuccessResponse>("/party/leave");
        var after = await Shared(ada);
        Assert.Equal((before.Top, before.Jun, before.Mid), (after.Top, after.Jun, after.Mid));
        // Bo's two lanes are refilled from the other two, so Ada and Cy together fill all five.
        // Top, Jun and Mid were theirs before and must not move, not even the two that Ada has
        // swapped.
        Assert.Equal(5, Count(after, ada, cy).Sum());
    }

    [Fact]
    public async Task Each_member_is_paid_for_their_legends()
    {
        var players = await Arrive(3);
        await Unite(players[0], players[1..]);
        await players[0].Post<SuccessResponse>("/matchmaking/join/duo");
        await Pass(11, players);
        string key = (await players[0].Get<Match>("/match/current")).Key!;
        // Ends the match directly in the world instead of playing it. World.Change wraps the step,
        // as it does for other direct changes to the world.
        Server.World.Change(() => Server.World.Matches.End(key, new() { Winner = 0, Reason = "core" }));
        foreach (var player in players)
        {
            var paid = await player.Post<MatchRedeemRewardData>($"/match/{key}/redeemreward");
            // One line with a champion is enough, but each of the three must get one from their
            // own request.
            Assert.Contains(paid.Rewards!, line => line.ChampionKey != null);
        }
    }

    [Fact]
    public async Task A_person_comes_before_a_simulated_friend_and_an_answer_is_never_meant_for_another()
    {
        var players = await Arrive(3);
        var (ada, bo, cy) = (players[0], players[1], players[2]);
        var world = Server.World;
        // A simulated friend has no client that could send requests, so the test lets them begin a
        // party and invite Cy inside the world.
        world.Change(() =>
            world.Parties.Invite(world.Parties.Begin(world.Players.Open("player-wobbleWand"), isLobby: false), world.Players.Open(keys[cy]))
        );
        Assert.Equal("player-wobbleWand", (await cy.Get<Party>("/party")).Leader!.Key);

        // Cy still sees the first one when answering
        await Invite(ada, cy);
        Assert.Equal(keys[ada], (await cy.Post<Party>("/party/accept")).Leader!.Key);
        // Cy's accept was meant for the simulated friend, whose party was the last one Cy had
        // seen. It is answered with Ada's party but does not make Cy a member of it.
        Assert.Equal([keys[ada]], await Members(cy));

        // a second invitation waits for its turn
        await Invite(bo, cy);
        // Bo's invitation stays hidden behind Ada's until Cy declines that one.
        Assert.Equal(keys[ada], (await cy.Get<Party>("/party")).Leader!.Key);
        await cy.Post<Party>("/party/decline");
        Assert.Equal(keys[bo], (await cy.Get<Party>("/party")).Leader!.Key);
        // Cy has just been shown Bo's party, so this time the accept counts.
        await cy.Post<Party>("/party/accept");
        Assert.Equal([keys[bo], keys[cy]], await Members(cy));
    }

    [Fact]
    public async Task Two_who_invite_each_other_are_together()
    {
        var players = await Arrive(2);
        Assert.True((await Invite(players[0], players[1])).Success);
        // Nobody posts an accept: inviting back the person who has invited you does the same. The
        // first to invite stays the leader.
        Assert.True((await Invite(players[1], players[0])).Success);
        Assert.Equal(players.Select(player => keys[player]), await Members(players[0]));
    }

    [Fact]
    public async Task Whoever_waits_alone_for_an_answer_can_still_be_invited()
    {
        var players = await Arrive(3);
        var (ada, bo, cy) = (players[0], players[1], players[2]);
        // Bo never answers, so Ada leads a party without any other member, which must not count as
        // being taken.
        await Invite(ada, bo);
        Assert.True((await Invite(cy, ada)).Success);
        Assert.Equal(keys[cy], (await ada.Get<Party>("/party")).Leader!.Key);

        // inviting somebody else is an answer too
        Assert.Equal(keys[ada], (await Invite(ada, bo)).Party!.Leader!.Key);
        // By inviting Bo again, Ada has turned Cy down and so vanishes from Cy's party.
        Assert.DoesNotContain((await cy.Get<Party>("/party")).Users ?? [], user => user.Key == keys[ada]);

        await Invite(cy, ada);
        await ada.Post<Party>("/party/accept");
        Assert.Equal([keys[cy], keys[ada]], await Members(ada));
        // Accepting Cy's invitation gave up Ada's own party, so the one offered to Bo is gone too.
        Assert.Empty(await Members(bo));
    }

    [Fact]
    public async Task Who_is_invited_during_a_match_can_answer_after_it()
    {
        var players = await Arrive(2);
        var (ada, bo) = (players[0], players[1]);
        await bo.Post<SuccessResponse>("/matchmaking/join/solo");
        await Pass(11, players);
        await Invite(ada, bo);
        // Longer than a minute, so an invitation whose time ran on during the match would be lost
        // by now.
        await Pass(65, players);
        string match = (await bo.Get<Match>("/match/current")).Key!;
        await bo.Post<Match>($"/match/{match}/resign");
        await Pass(58, players);
        // The invitation is 65 + 58 = 123 seconds old here and still open, as Bo has been out of
        // the match for only 58 of them.
        Assert.Equal(keys[ada], (await bo.Get<Party>("/party")).Leader?.Key);
        await Pass(60, players);
        // After 58 + 60 = 118 seconds outside the match it has lapsed, and a player without a
        // party gets one whose key is null.
        Assert.Null((await bo.Get<Party>("/party")).Key);
    }

    [Fact]
    public async Task A_simulated_friend_plays_with_one_person_at_a_time()
    {
        var players = await Arrive(2);
        var (ada, bo) = (players[0], players[1]);
        const string friend = "player-wobbleWand";
        Task<PartyInviteResponse> Ask(TestPlayer player) => player.Post<PartyInviteResponse>("/party/invite/" + friend);

        // both ask before the friend answers
        await Ask(ada);
        await Ask(bo);
        await Pass(3, players);
        // Ada asked first, so the friend goes with her, and Bo's party drops the friend instead of
        // waiting on.
        Assert.Equal([keys[ada], friend], await Members(ada));
        Assert.DoesNotContain((await bo.Get<Party>("/party")).Users ?? [], user => user.Key == friend);

        await ada.Post<SuccessResponse>("/matchmaking/join/duo");
        await Pass(11, players);
        await ada.Post<SuccessResponse>("/party/leave");
        // Ada has left the party, but the friend is bound by the running match, not by the party.
        Assert.Equal("This player is in a match already", (await Ask(bo)).ReasonForFailure);
    }

    [Fact]
    public async Task A_member_who_has_closed_the_game_keeps_nobody_waiting()
    {
        var players = await Arrive(3);
        var (ada, bo, cy) = (players[0], players[1], players[2]);
        await Unite(ada, bo, cy);
        // Bo is left out and so has not polled for seven seconds when the search begins, which is
        // long enough to be dropped from the party.
        await Pass(7, ada, cy);
        await ada.Post<SuccessResponse>("/matchmaking/join");
        Assert.Equal([keys[ada], keys[cy]], await Members(ada));

        await Pass(7, ada); // now Cy goes too, during the search
        // Losing a member does not end the search for the others.
        Assert.True((await ada.Get<MatchMakingStatus>("/matchmaking/status")).IsInQueue);
        // 7 + 4 = 11 seconds since joining, so Cy's absence has not started the wait again.
        await Pass(4, ada);
        var match = await ada.Get<Match>("/match/current");
        Assert.Equal((keys[ada], 2), (match.TeamAUsers![0].Key, match.TeamAUsers.Count));
        // The team still has two, so somebody else has filled the place that Cy left.
        Assert.DoesNotContain(match.TeamAUsers, user => user.Key == keys[cy]);
    }

    [Theory]
    [InlineData(false)] // Bo doesn't answer
    [InlineData(true)] // Bo has closed the game
    public async Task A_leader_whose_friend_does_not_come_still_gets_a_mate(bool hasAccepted)
    {
        var players = await Arrive(2);
        var (ada, bo) = (players[0], players[1]);
        await Invite(ada, bo);
        if (hasAccepted)
            await bo.Post<Party>("/party/accept");
        // Bo falls silent in both cases, once as a mere guest and once as a member. Neither may
        // leave Ada with an empty place in the team.
        await Pass(7, ada);
        await ada.Post<SuccessResponse>("/matchmaking/join");
        await Pass(11, ada);
        Assert.Equal(2, (await ada.Get<Match>("/match/current")).TeamAUsers!.Count);
    }

    [Fact]
    public async Task The_servers_own_standstill_is_nobodys_absence()
    {
        var players = await Arrive(2);
        await Unite(players[0], players[1]);
        await players[0].Post<SuccessResponse>("/matchmaking/join/duo");
        // One second more than the silence that drops a member elsewhere in these tests, but here
        // the time passes without the server running, so nobody had a chance to poll.
        Clock.Oversleep(8);
        // The other player asks first, which gives the server its chance to drop the silent one by
        // mistake.
        await players[0].Get<UserStateBundle>("/user/state");
        Assert.True((await players[1].Get<MatchMakingStatus>("/matchmaking/status")).IsInQueue);
        Assert.Equal(players.Select(player => keys[player]), await Members(players[1]));
    }

    [Fact]
    public async Task A_leader_who_has_left_a_match_takes_nobody_out_of_it()
    {
        var players = await Arrive(2);
        var (ada, bo) = (players[0], players[1]);
        await Unite(ada, bo);
        await ada.Post<PartyInviteResponse>("/party/invite/player-wobbleWand");
        // Gives the friend time to accept, so that three go into the match together.
        await Pass(3, players);
        await ada.Post<SuccessResponse>("/matchmaking/join/duo");
        await Pass(11, players);
        string match = (await ada.Get<Match>("/match/current")).Key!;
        await ada.Post<Match>($"/match/{match}/resign");
        // Ada is out of the match, but Bo, a member of her party, is still in it. A new search
        // would pull him out, so it is refused.
        Assert.False(await ada.Try("POST /matchmaking/join/duo"));
        Assert.Equal(match, (await bo.Get<Match>("/match/current")).Key);

        // a simulated friend, who is still in there, can play elsewhere
        await bo.Post<SuccessResponse>("/party/leave");
        // With Bo gone from the party, only the simulated friend is still in the match, and that
        // holds nobody back.
        Assert.True(await ada.Try("POST /matchmaking/join/duo"));
    }

    [Fact]
    public async Task Who_joins_while_the_leader_searches_comes_along()
    {
        var players = await Arrive(2);
        await players[0].Post<SuccessResponse>("/matchmaking/join/solo");
        await Pass(3, players);
        await Unite(players[0], players[1]);
        // 3 + 8 = 11 seconds since the leader began, so the newcomer joins the running search
        // without starting it again.
        await Pass(8, players);
        var match = await players[1].Get<Match>("/match/current");
        Assert.Equal(players.Select(player => keys[player]), match.TeamAUsers!.Select(user => user.Key!));
    }

    // Whoever moves a legend leaves a lane empty for a moment, also while the party is searching.
    [Fact]
    public async Task No_lane_stays_empty_when_the_match_begins_while_somebody_chooses()
    {
        var players = await Arrive(2);
        await Unite(players[0], players[1]);
        await players[0].Post<SuccessResponse>("/matchmaking/join/duo");
        // The search is on already, so the gap made below is still open when the match begins.
        var shared = await Shared(players[1]);
        (shared.Top, shared.Mid) = (shared.Mid, "");
        await players[1].Post<Loadout>("/loadout/" + shared.Key, shared.ToJson());
        await Pass(11, players);
        var match = await players[1].Get<Match>("/match/current");
        // Mid was sent empty, yet the frozen loadout holds five legends that belong to the two
        // players.
        Assert.Equal(5, Count(match.TeamALoadoutFrozen!, players).Sum());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task Two_who_choose_at_once_both_get_their_way(bool dropsAnAnswer)
    {
        var players = await Arrive(2);
        await Unite(players[0], players[1]);
        // Both read before either writes, so each holds a copy without the other's change.
        Loadout one = await Shared(players[0]),
            other = await Shared(players[1]);
        (one.Top, one.Jun) = (one.Jun, one.Top);
        (other.Mid, other.Sup) = (other.Sup, other.Mid);
        await players[0].Post<Loadout>("/loadout/" + one.Key, one.ToJson());
        if (dropsAnAnswer)
            await Shared(players[1]); // a poll that was under way when the player chose
        // This body still has the old Top and Jun. Taken as a whole it would undo the first
        // player's swap, so only what differs from the copy this player worked on may count: Mid
        // and Sup. After the extra poll, the loadout last sent to the player is newer than that
        // copy, and the result must be the same.
        await players[1].Post<Loadout>("/loadout/" + one.Key, other.ToJson());
        var after = await Shared(players[0]);
        Assert.Equal((one.Top, one.Jun, other.Mid, other.Sup), (after.Top, after.Jun, after.Mid, after.Sup));
    }

    [Fact]
    public async Task The_leader_takes_the_party_along_into_a_lobby()
    {
        var players = await Arrive(5);
        // The range takes players 1 and 2. Player 3 stays invited, and player 4 is about to open a
        // lobby.
        await Unite(players[0], players[1..3]);
        await Invite(players[0], players[3]); // who has not answered yet
        await Invite(players[0], players[4]);
        await players[4].Post<Party>("/party/createlobby"); // who is with others now, and would not see the invitation
        var lobby = await players[0].Post<Party>("/party/createlobby");
        // The leader, two members and the guest who has not answered. Player 4 stays in the other
        // lobby.
        Assert.Equal(4, lobby.Users!.Count);
        foreach (var player in players[..4])
            Assert.Equal(lobby.Key, (await player.Get<Party>("/party")).Key);
    }
}
