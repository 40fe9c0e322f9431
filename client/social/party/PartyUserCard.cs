// A member of the party.
sealed class PartyUserCard : Component
{
    /// <summary>
    /// Shared by the card, the column of texts and the touch area of the leave button, so these
    /// change together.
    /// </summary>
    public const float Height = 42;

    public required Image sign;
    public required Label usernameText,
        waitingForResponse;

    // Only on the player's own card.
    public required Button leaveButton;

    /// <summary>
    /// The row lays its children out in the order they are added: sign, texts, leave button. The
    /// texts are the wide part and take the room left between the other two.
    /// </summary>
    public static SceneObject Create()
    {
        var sign = Kit.Icon("check", Place.Center(24, 24));
        var username = Texts.Written(Place.Center(0, 20));
        var waiting = Texts.Name("", Place.Center(0, 17), size: 13);
        // The visible button is 34 wide. "Reach" adds a touch area of 44 by 42 around it, so that
        // it is easier to hit.
        var leave = new SceneObject("Leave", Place.Center(34, 34))
        {
            Kit.Piece("button-close"),
            new QuorvaleButton(),
            new SceneObject("Reach", Place.Center(44, Height)) { new TouchArea() },
            Kit.Icon("exit", Place.Center(0, 1, 22, 22)),
        };
        var who = Stacks.Column("Who", Place.Center(0, Height), 0, username.Wide(), waiting.Wide());
        // Centres the lines vertically, so that a name whose second line is switched off stands in
        // the middle of the card.
        who.Find<Column>()!.Align = new(0.5f);
        return new("Member", Place.Center(0, Height))
        {
            new Row
            {
                Spacing = Space.Small,
                Padding = new(Space.Medium, 0, Space.Small, 0),
                Align = new(0.5f),
            },
            new PartyUserCard
            {
                sign = sign.Image,
                usernameText = username.Label,
                waitingForResponse = waiting.Label,
                leaveButton = leave.Button,
            },
            sign,
            who.Wide(),
            leave,
        };
    }

    public void Show(PartyUser user, bool isLeader)
    {
        // A missing answer counts as waiting, just like a refusal. The leader never waits,
        // whatever `AcceptedInvite` says.
        bool isWaiting = !isLeader && user.AcceptedInvite != true;
        sign.Picture = Kit.IconNamed(
            isLeader ? "star"
            : isWaiting ? "clock"
            : "check"
        );
        usernameText.Text = user.Username?.ToUpperInvariant() ?? "";
        usernameText.Color = isWaiting ? Palette.Second : Palette.White;
        waitingForResponse.Owner.Active = isLeader || isWaiting;
        // For a member who has accepted, this writes the waiting text too, but the line before has
        // switched the label off.
        waitingForResponse.Text = Localization.Localize(isLeader ? "PARTY LEADER" : "WAITING FOR RESPONSE");
        waitingForResponse.Color = isLeader ? Palette.Gold : Palette.Second;
        // `PartyMenu.Fill` gives the leave action to the cards of other members as well, so only
        // this check keeps the button off them.
        leaveButton.Owner.Active = user.Key == State.profile.t?.Key;
    }
}
