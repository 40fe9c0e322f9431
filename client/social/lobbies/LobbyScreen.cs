// The look of `LobbyMenu`: the two teams face each other before the backdrop of a match.
static class LobbyScreen
{
    /// <summary>
    /// A panel is 440 wide, so with its middle at 396 it reaches from 176 to 616 on its side. That
    /// leaves 352 between the teams.
    /// </summary>
    const float TeamOffset = 396,
        Rise = 44; // above the middle, to leave room for the buttons

    /// <summary>
    /// The parts are made before the menu because `LobbyMenu` needs references to them. The buttons
    /// look up `LobbyMenu.instance` only when pressed, since the menu doesn't exist yet while they
    /// are built.
    /// </summary>
    public static SceneObject Create()
    {
        // Team A gets the "own" colour and the left side for everybody, whichever team the player
        // is in.
        var teamA = LobbyTeamPanel.Create("own", "TEAM A", TeamPlace(-TeamOffset));
        var teamB = LobbyTeamPanel.Create("enemy", "TEAM B", TeamPlace(TeamOffset));
        var start = Buttons.Main(
            "START",
            Place.Bottom(0, Space.Large, 300, 78),
            () => LobbyMenu.instance!.StartMatchButton(),
            "swords",
            30
        );
        // The spinner is a child of the start button beside its "Face". `LobbyMenu.ShowStart`
        // shows one or the other, while `UpdateTeams` switches the whole button.
        var spinner = Kit.Spinner(Place.Center(0, 3, 44, 44));
        start.Add(spinner);
        // Stands where the start button is, so the two must not show together:
        // `LobbyMenu.UpdateTeams` activates the button for the leader and this for the others.
        var leaderStarts = new SceneObject("Leader starts", Place.Bottom(0, Space.Wide, 300, 62))
        {
            Kit.Piece("panel-hud"),
            Texts.Body("The leader starts the match.", Place.Fill(Space.Large, 0, Space.Large, 0), TextAlign.Center),
        };
        // The width of 0 is only a start: `Fit.Width` lets the label grow with the names that
        // `LobbyMenu` writes into it.
        var awaited = Texts.Written(Place.Center(0, 24), color: Palette.Gold);
        awaited.Label.Fit = Fit.Width;
        var withdraw = Buttons.Icon("close", Place.Center(34, 34), () => LobbyMenu.instance!.WithdrawInvitations());
        withdraw.Name = "Withdraw";
        var waiting = Strip("Waiting", "clock", 106, Words("Waiting for"), awaited, withdraw);
        // Both strips can show at once. The lower one reaches from 106 to 146, so this one at 152
        // leaves a gap of 6.
        var matchGoesOn = Strip("Match goes on", "swords", 152, Words("The last match is still going on."));
        var menu = new SceneObject("Lobby", Place.Fill())
        {
            new LobbyMenu
            {
                // `LobbyMenu.UpdateTeams` localizes the title itself before it puts in the
                // leader's name, so the finished text must not be looked up again.
                shouldLocalizeTitle = false,
                startMatchButton = start.Button,
                createCustomMatchLoadingToDisable = start.FindChild("Face")!,
                createCustomMatchLoadingToEnable = spinner,
                leaderStarts = leaderStarts,
                teamAPanel = teamA.Find<LobbyTeamPanel>()!,
                teamBPanel = teamB.Find<LobbyTeamPanel>()!,
                waitingForPanel = waiting,
                waitingForUsers = awaited.Label,
                withdrawButton = withdraw.Button,
                matchGoesOn = matchGoesOn,
            },
            teamA,
            teamB,
            waiting,
            matchGoesOn,
            Buttons.Danger("LEAVE", Place.BottomLeft(26, 26, 196, 54), () => LobbyMenu.instance!.LeaveButton(), "exit"),
            Buttons.Second("LEGENDS", Place.BottomLeft(234, 26, 230, 54), () => PlayMenu.instance?.SelectLobby(), "legends"),
            start,
            leaderStarts,
            Buttons.Second("INVITE", Place.BottomRight(26, 26, 196, 54), () => AddFriendToPartyMenu.instance?.ShowMenu(), "add-friend"),
        };
        return Frames.Screen("Lobby", menu).WithBackdrop(Backdrop.Create(Backdrop.Layer(LevelPictures.Versus)));
    }

    /// <summary>
    /// Mirrored by the sign of `x`: negative is left of the middle, positive is right.
    /// </summary>
    static Place TeamPlace(float x) => Place.Center(x, Rise, LobbyTeamPanel.Width, LobbyTeamPanel.Height);

    static SceneObject Words(string term)
    {
        var words = Texts.Name(term, Place.Center(0, 24), color: Palette.Second);
        words.Label.Fit = Fit.Width;
        return words;
    }

    // As wide as what stands on it.
    static SceneObject Strip(string name, string icon, float y, params SceneObject[] parts) =>
        new(name, Place.Bottom(0, y, 0, 40))
        {
            Kit.Piece("strip-hud"),
            new Row
            {
                Fit = Fit.Width,
                Padding = new(Space.Large, 0),
                Spacing = Space.Small,
                Align = new(0.5f),
            },
            Kit.Icon(icon, Place.Center(26, 26)),
            parts,
        };
}
