/*
 * Feeds parties written as JSON straight into the game's state and checks what the town's panel,
 * the invitation and the pop-up make of them. EnterWith sets the player's profile and enters the
 * town, and each Hear replaces the whole party as an update would. Messages about people arise
 * from the difference between two parties, so the order of the Hear calls matters. The player has
 * the key "me" in all the parties.
 */
using System.Text.Json;
using Quorvale;
using Quorvale.Api.Model;

namespace Tests;

public sealed class PartyPanelTests : TownVisit
{
    static PartyMenu Panel => World.FindAll<PartyMenu>(withInactive: true).Single();

    /// <summary>
    /// Puts each card into one text, with the waiting note and the leave button only where they are
    /// visible: "ME leave, BO WAITING FOR RESPONSE".
    /// </summary>
    static string Shown =>
        string.Join(
            ", ",
            Panel.members.Shown.Select(card =>
                card.usernameText.Text
                + (card.waitingForResponse.Owner.Active ? $" {card.waitingForResponse.Text}" : "")
                + (card.leaveButton.Owner.Active ? " leave" : "")
            )
        );

    /// <summary>
    /// A player alone in a party sees no members. Whoever has accepted sees everybody, and whoever
    /// has not sees the invitation with the name of the one who has sent it, also when isLobby is
    /// not given.
    /// </summary>
    [Theory]
    [InlineData("""{"key":"p","isLobby":false,"users":[{"key":"me","username":"Me","acceptedInvite":true}]}""", "", null)]
    [InlineData(
        """{"key":"p","isLobby":false,"leader":{"key":"a"},"users":[{"key":"a","username":"Ann"},{"key":"me","username":"Me","acceptedInvite":true},{"key":"b","username":"Bo"}]}""",
        "ANN PARTY LEADER, ME leave, BO WAITING FOR RESPONSE",
        null
    )]
    [InlineData("""{"key":"p","isLobby":false,"users":[{"key":"a","username":"Ann"},{"key":"me"},{"key":"b"}]}""", "", "Ann")]
    [InlineData("""{"key":"p","users":[{"key":"a","username":"Ann"},{"key":"me"}]}""", "", "Ann")]
    public void The_panel_shows_the_members_or_the_invitation(string party, string members, string? invitedBy)
    {
        EnterWith(party);
        Assert.Equal((members, invitedBy != null), (Shown, Panel.invitationMenu.IsActive));
        if (invitedBy != null)
            Assert.Contains(invitedBy, Panel.acceptInvitationText.Text);
        // Just one of the two panels is visible, depending on whether the party is a lobby.
        Assert.Equal((!Party.IsInLobby(), Party.IsInLobby()), (Panel.playPanel.Active, Panel.lobbyPanel.Active));
    }

    [Fact]
    public void An_invitation_is_told_of_while_a_menu_is_open_and_waits()
    {
        EnterWith("{}");
        AppServices.Create().Spawn();
        // Any open menu would do; this one holds the invitation back, and only the pop-up tells of
        // it.
        LanguageSelectMenu.instance!.ShowMenu();
        Hear("""{"key":"p","isLobby":false,"users":[{"key":"a","username":"Ann"},{"key":"me"}]}""");
        Assert.False(Panel.invitationMenu.IsActive);
        Assert.Contains("Ann", PopUpMessage.instance!.text.Owner.Label.Text);
        // Escape closes the menu, after which the waiting invitation opens without another update.
        Host.Key(Keys.Escape);
        Host.Run(0.5f);
        Assert.True(Panel.invitationMenu.IsActive);
    }

    [Fact]
    public void An_invitation_does_not_take_anothers_place_under_the_cursor()
    {
        EnterWith("""{"key":"p","isLobby":false,"users":[{"key":"a","username":"Ann"},{"key":"me"}]}""");
        const string next = """{"key":"q","isLobby":false,"users":[{"key":"b","username":"Bo"},{"key":"me"}]}""";
        // The first update with the new party only closes Ann's invitation, and the second opens
        // Bo's. A press meant for Ann can thus not accept Bo.
        Hear(next);
        Assert.False(Panel.invitationMenu.IsActive);
        Hear(next);
        Assert.True(Panel.invitationMenu.IsActive);
        Assert.Contains("Bo", Panel.acceptInvitationText.Text);
    }

    [Fact]
    public void The_player_hears_who_has_left_or_is_not_coming_and_keeps_the_own_face()
    {
        Own("mine");
        // The party's loadout has another champion on top. The plate must go by the player's own
        // loadout and show the fighter, not the ogre.
        State.loadout.Set(new() { Top = "mine" });
        State.partyLoadout.Set(new() { Top = "theirs" });
        State.championCache["theirs"] = new() { Key = "theirs", ChampionClass = "ogre" };
        EnterWith(
            """{"key":"p","isLobby":false,"users":[{"key":"a","username":"Ann","acceptedInvite":true},{"key":"me","acceptedInvite":true},{"key":"b","username":"Bo"}]}"""
        );
        var plate = World.FindAll<ProfilePlate>(withInactive: true).Single();
        Assert.Same(AssetCache.GetProfile("fighter"), plate.portrait.Picture);

        // Bo had not accepted yet and is now missing, which the player is told as well.
        Hear(
            """{"key":"p","isLobby":false,"users":[{"key":"a","username":"Ann","acceptedInvite":true},{"key":"me","acceptedInvite":true}]}"""
        );
        Assert.Contains("Bo", PopUpMessage.instance!.text.Owner.Label.Text);
        // An empty object is a party without key or users, so Ann is gone too.
        Hear("{}");
        Assert.Contains("Ann", PopUpMessage.instance!.text.Owner.Label.Text);
    }

    void EnterWith(string party)
    {
        // The key has to be set before the party is heard, since it decides which user is the
        // player.
        State.profile.Set(new() { Key = "me", HasSetUsername = true });
        Enter();
        Hear(party);
    }

    void Hear(string party)
    {
        // Reads the text with the API's own JSON options, so that the names in it match as they do
        // in real answers.
        State.currentParty.Set(JsonSerializer.Deserialize<Party>(party, ApiJson.Default.Options)!);
        Host.Run(0.5f);
    }
}
