// A player in a list, with the way to invite them into the party. Pressing the row opens the player's profile.
sealed class OnlinePlayerCard : Component
{
    const float Height = 62;

    public required Label username,
        level;
    /// <summary>
    /// The row's background, which is dimmed for players who are offline.
    /// </summary>
    public required Image ground,
        onlineStatus;
    public required Button openProfileButton,
        inviteButton;

    // Tells in place of the invite button that the player is in the party, or has been invited.
    public required SceneObject partyStatus;
    public required Image sign;
    public required Label state;

    public static SceneObject Create()
    {
        var level = Badge.Level(Place.Left(Space.Small, 0, 44, 48));
        var dot = new SceneObject("Online", Place.Left(64, 0, 20, 20)) { new Image { IsTouchable = false } };
        var username = Texts.Written(Place.Fill(94, 0, 220, 3), size: 18);
        var invite = Buttons.Confirm("INVITE", Place.Right(Space.Small, 0, 130, 48));
        var sign = Kit.Icon("friends", Place.Center(28, 28));
        var state = Texts.Name("", Place.Center(0, 20));
        // Keeps the label as wide as its words, so that the sign stands right beside them in the
        // right-aligned row.
        state.Label.Fit = Fit.Width;
        var partyStatus = new SceneObject("Party", Place.Right(Space.Large, 0, 220, 30))
        {
            new Row { Spacing = Space.Small, Align = new(1, 0.5f) },
            sign,
            state,
        };
        // Both stay hidden until the list's fill method has decided which of them applies.
        invite.Active = partyStatus.Active = false;
        var row = Lists.Choice("Player", Height, null, level, dot, username, invite, partyStatus);
        // Find has to return the row's own image and button here, not those of the badge, the dot
        // or the invite button within it.
        row.Add(
            new OnlinePlayerCard
            {
                username = username.Label,
                level = level.Label,
                ground = row.Find<Image>()!,
                onlineStatus = dot.Image,
                openProfileButton = row.Find<Button>()!,
                inviteButton = invite.Button,
                partyStatus = partyStatus,
                sign = sign.Image,
                state = state.Label,
            }
        );
        return row;
    }

    /// <summary>
    /// Writes what depends on the player and on being online. The invite button is left to the
    /// caller, which also knows the party. A missing level reads as 1, and an offline player gets a
    /// paler name and a background at 0.4 opacity.
    /// </summary>
    public void ShowPlayer(Profile player, bool isOnline)
    {
        username.Text = player.Username?.ToUpperInvariant() ?? "";
        username.Color = isOnline ? Palette.White : Palette.Second;
        level.Text = $"{player.Level ?? 1}";
        ground.Color = Color.White.Fade(isOnline ? 1 : 0.4f);
        onlineStatus.Picture = Kit.PieceNamed(isOnline ? "dot-online" : "dot-offline");
        openProfileButton.Action = () => ProfileMenu.Show(player);
    }

    // `member` is the player's entry in the party, if there is one.
    public void ShowPartyStatus(PartyUser? member)
    {
        // Without an entry the status is hidden, and the lines below merely set its unseen
        // contents. With one, anything but an explicit acceptance counts as pending:
        // AcceptedInvite null or false gives the mail sign and "INVITATION SENT".
        partyStatus.Active = member != null;
        bool hasAccepted = member?.AcceptedInvite == true;
        sign.Picture = Kit.IconNamed(hasAccepted ? "friends" : "mail");
        state.Text = Localization.Localize(hasAccepted ? "IN PARTY" : "INVITATION SENT");
        state.Color = hasAccepted ? Palette.Gain : Palette.Gold;
    }
}
