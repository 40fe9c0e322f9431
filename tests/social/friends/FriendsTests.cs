/*
 * Lets the real game and a second player on the same server become friends and form a party, once
 * with each side taking the first step. The game is operated by the texts on its buttons, the
 * other player by requests. What one side does reaches the other only after some frames, so the
 * steps wait for a visible or stored result before going on. EnterTown has to come first, as it
 * sets up both players.
 */
using Quorvale.Api.Model;

namespace Tests;

// A player in the real game meets another one, who calls the server by hand.
public sealed class FriendsTests : LocalGame
{
    TestPlayer other = null!;
    Profile otherProfile = null!;

    static PartyMenu Party => World.FindAll<PartyMenu>(withInactive: true).Single();

    static string[] Members => [.. Party.members.Shown.Select(card => card.usernameText.Text)];

    async Task EnterTown()
    {
        StartGame();
        other = await SignUp();
        otherProfile = await other.Get<Profile>("/user");
    }

    /// <summary>
    /// Waits for the text to become clickable, so callers need no wait of their own for a button
    /// that is still to appear. The frames run afterwards let the press take effect.
    /// </summary>
    void Press(string text)
    {
        Await(() => ClickMap.Find(text) != null, text);
        Host.Press(text);
        Host.Run(0.3f);
    }

    void AwaitMessage(string text)
    {
        Await(() => MessagePrompt.instance!.Owner.IsActive);
        Assert.Contains(text, MessagePrompt.instance!.text.Text);
        Press("Okay");
    }

    [Fact]
    public async Task A_player_finds_somebody_by_name_and_forms_a_party_with_them()
    {
        await EnterTown();
        Press("Party");
        Press("ADD FRIEND");
        // The name is typed in two pieces, "To" and "mas" for "Tomas", so that the pop-up comes in
        // the middle. If it took the focus, the second piece would be lost and nobody found.
        Host.Type(otherProfile.Username![..2]);
        PopUpMessage.ShowMessage("Tom left the party"); // this must not stop the player
        Host.Type(otherProfile.Username![2..]);
        Press("ADD");
        AwaitMessage("Friend request sent to");
        Assert.Null(ClickMap.Find("ADD"));
        Host.Key(Keys.Escape);
        Host.Run(0.3f);

        // Single fails if the press on ADD has sent more than one request.
        string request = (await other.Get<FriendsResponse>("/friend")).FriendRequests!.Single().Key!;
        await other.Get<StatusResponse>("/friend/accept/" + request);
        var friends = AddFriendToPartyMenu.instance!.friends;
        // Looks the card up again at each call, because the list may change while the test waits.
        // The cards show names in capitals.
        OnlinePlayerCard? Card() => friends.Shown.FirstOrDefault(card => card.username.Text == otherProfile.Username!.ToUpperInvariant());
        Await(() => Card()?.inviteButton.Owner.Active == true);
        Host.Press(Card()!.inviteButton.Owner);
        // The state is checked on both sides of the acceptance: first "INVITATION SENT", then "IN
        // PARTY".
        Await(() => Card() is { partyStatus.Active: true, state.Text: "INVITATION SENT" });
        await other.Post<Party>("/party/accept");
        Await(() => Card()!.state.Text == "IN PARTY");
        Press("close");
        Assert.Equal(2, Members.Length);
        Assert.True(PartyMenu.IsPartyLeader());
    }

    [Fact]
    public async Task A_player_answers_a_request_and_an_invitation_and_leaves_again()
    {
        await EnterTown();
        await other.Get<StatusResponse>("/friend/request/" + Player.Key);
        Await(() => Party.hasFriendRequestsAlert.Active);
        Press("Friends");
        Press("Requests");
        Press("ACCEPT");
        AwaitMessage("You are now friends with");
        Await(() => !AddFriendToPartyMenu.instance!.pendingRequests.Active);
        Assert.Contains(otherProfile.Key, Player.Friends);

        // it waits until the menu is closed
        await other.Post<PartyInviteResponse>("/party/invite/" + Player.Key);
        // Makes sure that the invitation has reached the game while the menu is still open.
        // Otherwise closing it would prove nothing about waiting.
        Await(() => Quorvale.State.currentParty.t.Users is { Count: 2 });
        Press("close");
        Press("ACCEPT");
        Await(() => Members.Length == 2);
        Assert.False(PartyMenu.IsPartyLeader());
        Press("Leave");
        Assert.Empty(Members);
        // The panel is empty at once, but the server hears of the departure later, so its side has
        // to be awaited.
        Await(() => Server.World.Parties.JoinedBy(Player) == null);

        // or it is accepted in the list of friends
        Press("Friends");
        await other.Post<PartyInviteResponse>("/party/invite/" + Player.Key);
        Press("ACCEPT");
        Await(() => Server.World.Parties.JoinedBy(Player) != null);
    }
}
