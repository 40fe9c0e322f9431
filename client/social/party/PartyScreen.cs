// The lower right corner of the town's HUD.
static class PartyScreen
{
    // `requestsAlert` marks the button that opens the friends.
    public static SceneObject Create(SceneObject requestsAlert)
    {
        // Built first because three places need it: the play panel takes its element, `PartyMenu`
        // fills its rows, and the rows carry the button for leaving.
        var members = Members();
        var invite = TownHud.Door("add-friend", "Party");
        // The door keeps its own size and only moves. The play button reaches 20 + 280 = 300 from
        // the right edge, so 312 leaves a gap of 12.
        invite.Place = Place.BottomRight(312, 32, invite.Size.X, invite.Size.Y);
        // The members sit inside the play panel, so `UpdatePartyList` hides them together with the
        // play button when the player is in a lobby.
        var playPanel = new SceneObject("Play", Place.Fill()) { members.Element, Play("PLAY", "swords") };
        var lobbyPanel = new SceneObject("Lobby", Place.Fill()) { Play("LOBBY", "party") };

        var invitation = Texts.Body("", Place.Fill(64, Space.Small, Space.Medium, 66), TextAlign.Left);
        // `UpdatePartyList` puts a colour tag around the name, which has to be read as markup and
        // not shown as text.
        invitation.Label.IsRich = true;
        var accept = Buttons.Confirm("ACCEPT", Place.BottomRight(Space.Medium, Space.Medium, 122, 48));
        var decline = Buttons.Danger("DECLINE", Place.BottomLeft(Space.Medium, Space.Medium, 122, 48));
        var invitationMenu = new SceneObject("Invitation", Place.BottomRight(20, 106, 280, 136))
        {
            Kit.Piece("panel"),
            Arrival(),
            Kit.Icon("friends", Place.TopLeft(Space.Medium, Space.Large, 42, 42)),
            invitation,
            decline,
            accept,
        };

        var party = new PartyMenu
        {
            playPanel = playPanel,
            lobbyPanel = lobbyPanel,
            members = members,
            addFriendToGroup = invite.Button,
            invitationMenu = invitationMenu,
            acceptInvitationText = invitation.Label,
            acceptButton = accept.Button,
            declineButton = decline.Button,
            hasFriendRequestsAlert = requestsAlert,
        };
        // Wired after `party` exists, because accepting and declining are methods of that
        // instance, while inviting is static.
        invite.Button.Action = PartyMenu.AddFriendButton;
        accept.Button.Action = party.AcceptInvitation;
        decline.Button.Action = party.DeclineInvitation;
        // `PartyMenu` sits on the outer object, not on one of the panels it switches, so hiding a
        // panel doesn't stop it.
        return new("Party", Place.Fill()) { party, playPanel, lobbyPanel, invite };
    }

    /// <summary>
    /// The controller is looked up at the click, not while the HUD is built, so it has to exist
    /// only by then.
    /// </summary>
    static SceneObject Play(string term, string icon) =>
        Buttons.Main(term, Place.BottomRight(20, 18, 280, 80), () => TownController.instance!.PlayButtonHud(), icon, 34);

    // Grows upwards with the party.
    static RowList<PartyUserCard> Members()
    {
        // Starts with no height and takes that of its rows. The play button ends at 18 + 80 = 98,
        // so 102 keeps 4 free above it.
        var list = new SceneObject("Members", Place.BottomRight(20, 102, 232, 0))
        {
            Kit.Piece("panel"),
            new Column { Fit = Fit.Height, Padding = new(0, Space.Tiny) },
            new SceneObject("Content", Place.Center(232, 0)) { new Column { Fit = Fit.Height } },
        };
        return new(list, () => PartyUserCard.Create().Wide());
    }

    static Animator Arrival() => new() { Start = "Arrive", States = { new("Arrive", 0.25f) { { "", Aspect.X, 320, 0, Ease.Overshoot } } } };
}
