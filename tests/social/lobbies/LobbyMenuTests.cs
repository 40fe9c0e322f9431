/*
 * Takes a lobby through its life: opening, getting ready, starting, moving and removing players,
 * inviting and leaving. The player uses the real game, guests call the local server, and some
 * tests change Server.World directly to create a moment that the game has not heard of yet. Open
 * prepares most tests and returns the guest, who is then on team B. Since news from the server
 * needs some frames, the tests wait for what the screen shows.
 */
using Quorvale;
using Quorvale.Api.Model;

namespace Tests;

// A player in a lobby on the local server, together with somebody who calls it directly.
public sealed class LobbyMenuTests : LocalGame
{
    static LobbyMenu Lobby => LobbyMenu.instance!;

    [Fact]
    public async Task A_lobby_starts_its_match_once_everybody_is_ready()
    {
        var guest = await Open();
        Assert.Null(ClickMap.Find("START"));
        Host.Press("READY");
        Await(() => ClickMap.Find("READY") == null);
        // The guest is not ready yet, so the leader's own readiness must not bring up START.
        Assert.Null(ClickMap.Find("START"));
        await guest.Post<StatusResponse>("/party/lobby/ready");
        Await(() => ClickMap.Find("START") != null);
        Host.Press("START");
        Await(() => Scenes.Current == "ConnectToGame");
    }

    [Fact]
    public async Task A_refused_start_says_why_and_can_be_tried_again()
    {
        var guest = await Open();
        Host.Press("READY");
        await guest.Post<StatusResponse>("/party/lobby/ready");
        Await(() => ClickMap.Find("START") != null);
        // Takes back the readiness on the server only. No frame runs before the press, so START is
        // still on the screen and the server has to refuse.
        Server.World.Change(() => Party.Users!.ForEach(user => user.IsReady = false));
        Host.Press("START");
        Await(() => MessagePrompt.instance!.Owner.IsActive);
        Assert.Equal("Not everybody is ready", MessagePrompt.instance!.text.Text);
        // Restored before the prompt is closed, so that START can come back.
        Server.World.Change(() => Party.Users!.ForEach(user => user.IsReady = true));
        Host.Press("Okay");
        Await(() => ClickMap.Find("START") != null);
    }

    [Fact]
    public async Task The_leader_moves_and_removes_players()
    {
        await Open();
        var team = Lobby.teamBPanel;
        // Single holds because the guest is the only one on team B. After the move both players
        // are on team A, with the guest last.
        Host.Press(team.members.Shown.Single().switchTeamsButton.Owner);
        Await(() => !team.members.Shown.Any());
        Assert.Equal(2, Lobby.teamAPanel.members.Shown.Count());
        Host.Press(Lobby.teamAPanel.members.Shown.Last().kickButton.Owner);
        Host.Run(0.3f);
        // Removing somebody has to be confirmed first.
        Host.Press("Yes");
        Await(() => Lobby.teamAPanel.members.Shown.Count() == 1);
    }

    // An answer that was under way when the player left must not bring the lobby back.
    [Fact]
    public async Task Whoever_leaves_is_back_in_town()
    {
        await Open();
        // Starts an update just before leaving, so that its answer may arrive afterwards.
        State.stateBundler.Update(true);
        Host.Press("LEAVE");
        Await(() => !Lobby.Owner.IsActive);
        // Looks at each of 60 frames, because a lobby that came back only briefly would be missed
        // by one check at the end.
        for (int i = 0; i < 60; i++)
        {
            Host.Frame();
            Assert.False(Quorvale.Api.Model.Party.IsInLobby());
        }
        // Both presses need the usual town buttons, which shows that the player can start over.
        Host.Press("PLAY");
        Host.Press("CUSTOM");
    }

    [Fact]
    public async Task Somebody_invited_into_a_lobby_can_enter_and_leave_it_or_be_removed()
    {
        StartGame();
        var host = await SignUp();
        await host.Post<Party>("/party/createlobby");
        await host.Post<PartyInviteResponse>("/party/invite/" + Player.Key);
        Await(() => ClickMap.Find("LOBBY") != null);
        Host.Press("LOBBY");
        Host.Run(0.3f);
        Host.Press("LEAVE");
        // Leaving before having accepted also withdraws the invitation on the server.
        Await(() => Server.World.Parties.InvitationOf(Player) == null && ClickMap.Find("PLAY") != null);

        await Enter();
        Host.Press("LEAVE");
        Await(() => ClickMap.Find("PLAY") != null);

        // only who is removed is told
        await Enter();
        await host.Post<StatusResponse>("/party/lobby/kick/" + Player.Key);
        Await(() => MessagePrompt.instance!.Owner.IsActive);
        Assert.StartsWith("You are no longer in ", MessagePrompt.instance!.text.Text);

        // Invites the player anew each time, since leaving has ended the earlier invitation.
        async Task Enter()
        {
            await host.Post<PartyInviteResponse>("/party/invite/" + Player.Key);
            Await(() => ClickMap.Find("ACCEPT") != null);
            Host.Press("ACCEPT");
            Await(() => ClickMap.Find("READY") != null);
        }
    }

    [Fact]
    public async Task The_leader_stops_waiting_for_somebody_and_for_a_match_that_goes_on()
    {
        await Open();
        // Another player beside the guest of Open, who never calls the server again; only the key
        // is needed.
        string guest = (await (await SignUp()).Get<Profile>("/user")).Key!;
        Server.World.Change(() => Server.World.Parties.Invite(Party, Server.World.Players.Find(guest)!));
        Await(() => Lobby.waitingForPanel.Active);
        Host.Press(Lobby.withdrawButton.Owner);
        Await(() => !Lobby.waitingForPanel.Active);

        // who has just accepted is welcome
        Server.World.Change(() => Server.World.Parties.Invite(Party, Server.World.Players.Find(guest)!));
        Await(() => Lobby.waitingForPanel.Active);
        // Lets the invited player in on the server while the game still shows the waiting panel.
        // The press on withdraw then comes too late and must not remove anybody.
        Server.World.Change(() => Server.World.Parties.Enter(Party, Server.World.Players.Find(guest)!));
        Host.Press(Lobby.withdrawButton.Owner);
        Await(() => !Lobby.waitingForPanel.Active);
        // The player, the guest of Open and the one who has just accepted.
        Assert.Equal(3, Party.Users!.Count);

        Assert.False(Lobby.matchGoesOn.Active);
        // The key belongs to no match the player is in; that it is set is enough for the notice,
        // and null takes it away.
        Server.World.Change(() => Party.MatchKey = "without the player");
        Await(() => Lobby.matchGoesOn.Active);
        Server.World.Change(() => Party.MatchKey = null);
        Await(() => !Lobby.matchGoesOn.Active);
    }

    /// <summary>
    /// Looked up on the server at each use, so it follows every change. It may only be used while
    /// the player is in a party.
    /// </summary>
    Party Party => Server.World.Parties.JoinedBy(Player)!;

    // Creates a lobby, which a guest joins on the other side.
    async Task<TestPlayer> Open()
    {
        StartGame();
        Host.Press("PLAY");
        Host.Press("CUSTOM");
        Host.Press("CREATE A LOBBY");
        Await(() => ClickMap.Find("READY") != null);
        var guest = await SignUp();
        // The game must already know its lobby here, as the guest joins by the key from the game's
        // state.
        await guest.Post<StatusResponse>("/party/lobby/join/" + State.currentParty.t.Key);
        Await(() => Lobby.teamBPanel.members.Shown.Any());
        return guest;
    }
}
