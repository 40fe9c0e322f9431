/// <summary>
/// Builds the multiplayer menu: a board with a casual, a ranked and a cooperative card, and a panel
/// with the rating and the server pickers. Create makes the parts that change first, then hands
/// them to MultiplayerSelectMenu and SpecialEntry, and places the same objects on the board.
/// Presses on the cards go to PlayMenu, which is looked up at that moment.
/// </summary>
static class MultiplayerScreen
{
    /// <summary>
    /// Read anew at each use, so the menu can be built before PlayMenu exists, but a press needs
    /// it.
    /// </summary>
    static PlayMenu Play => PlayMenu.instance!;

    // `developers` opens by clicks on the server's line.
    public static SceneObject Create(DevUnlockAccess developers)
    {
        var rating = Texts.OverWorld("", Place.Center(0, 52), 44, color: Palette.Gold);
        rating.Label.Fit = Fit.Width;
        var servers = SelectGameServer.Create();
        var solo = Mode("1v1", PlayMenu.GAME_MODES.CASUAL, () => Play.SelectCasual());
        var duo = Mode("2v2", PlayMenu.GAME_MODES.QUICK_PLAY_DUO, SelectRanked);
        // Sits on the ranked card alone, so the menu can change that card without affecting the
        // lock panel, which is its sibling.
        var ranked = new Group();
        duo.Add(ranked);
        var krovis = Mode("KROVIS' LAST STAND", PlayMenu.GAME_MODES.COOP_PLAY, () => Play.SelectCoop());
        // An empty panel as large as a card. It shares a cell with the Krovis card and comes
        // before it, so it lies behind; SpecialEntry gets it as its exit.
        var gate = new SceneObject("Gate", Place.Center(ModeCard.Width, ModeCard.Height)) { Kit.Piece("panel-inset") };
        var (winsLeft, number) = (Texts.Heading("", Place.Center(440, 30), TextAlign.Center), Badge.Level(Place.Center(62, 67)));
        // Lies in the same cell as the ranked card and after it, so it covers the card while
        // active. Its two texts are empty here and filled through the menu's levelsUntilUnlockText
        // and levelUnlocksAt.
        var locked = new SceneObject("Locked", Place.Center(ModeCard.Width, ModeCard.Height))
        {
            Stacks.Column("Reason", Place.Center(0, 30, 440, 190), Space.Medium, Kit.Icon("lock", Place.Center(64, 64)), winsLeft, number),
        };
        // AsParty and InviteTo add their element to the card while this initializer runs, and
        // return it for the menu's lists. On the 2v2 card the note and the invitation take the
        // same corner, so only one of them may show at a time.
        var menu = new SceneObject("Multiplayer", Place.Fill())
        {
            new MultiplayerSelectMenu
            {
                title = "MULTIPLAYER",
                rating = rating.Label,
                inPartyObjects = [AsParty(solo), AsParty(duo)],
                notInPartyObjects = [InviteTo(duo), InviteTo(krovis)],
                rankedPanelCanvas = ranked,
                lockPanel = locked,
                levelsUntilUnlockText = winsLeft.Label,
                levelUnlocksAt = number.Label,
                gameServerPicker = servers,
            },
            new SpecialEntry
            {
                itemsToEnable = [krovis],
                entryEffect = new("Stars") { new Particles(StarBurst.Settings) },
                effectScale = 300,
                exit = gate,
            },
            ModeCard.Board(
                solo,
                new("Ranked", Place.Center(0, 0)) { duo, locked },
                new("Krovis", Place.Center(0, 0)) { gate, krovis },
                Standing(rating, servers, developers)
            ),
        };
        return Frames.Screen("Multiplayer", menu);
    }

    /// <summary>
    /// The party is checked when the card is pressed, not when the menu is built, since players may
    /// join or leave in between.
    /// </summary>
    static void SelectRanked()
    {
        if (Party.IsInParty())
            Play.SelectQuickPlay();
        else
            Play.SelectQuickPlayDuo();
    }

    // The player's rating, with the region and server pickers.
    static SceneObject Standing(SceneObject rating, SceneObject servers, DevUnlockAccess developers)
    {
        var readout = Texts.Caption("", Place.Bottom(0, 20, 560, 20), TextAlign.Center, Palette.Hint);
        // The same counter is the display's devButton and listens on the readout, which gets a
        // touch area because it is only a caption.
        var taps = new ShowAfterNClicks { devWindow = developers };
        readout.Add(new TouchArea());
        readout.Add(taps);
        readout.Add(new CurrentServerStatsDisplay { onlineUsersText = readout.Label, devButton = taps });
        // The size of zero doesn't matter: the board's grid gives its cells the size of a card.
        return new("Standing", Place.Center(0, 0))
        {
            Kit.Piece("panel"),
            Texts.Heading("YOUR RATING", Place.Top(0, 22, 560, 30), TextAlign.Center),
            new SceneObject("Rating", Place.Top(0, 62, 560, 96))
            {
                new Row { Spacing = 14, Align = new(0.5f) },
                Kit.Icon("trophy", Place.Center(88, 88)),
                rating,
            },
            new SceneObject("Servers", Place.Bottom(0, 58, 560, 48))
            {
                new Row { Spacing = 12, Align = new(0.5f) },
                Kit.Icon("language", Place.Center(40, 40)),
                RegionPicker.Create(),
                servers,
            },
            readout,
        };
    }

    static SceneObject Mode(string term, PlayMenu.GAME_MODES mode, Action action) =>
        ModeCard.Create(term, ModeLooks.DescriptionOf(mode), ModeLooks.PictureOf(mode), action);

    /// <summary>
    /// Returns the note, not the card, so that the menu can show or hide it with the party.
    /// </summary>
    static SceneObject AsParty(SceneObject card)
    {
        var note = Texts.OverWorld("AS PARTY", Place.TopLeft(22, 16, 200, 28), 20, TextAlign.Left, Palette.Gold);
        card.Add(note);
        return note;
    }

    /// <summary>
    /// The button lies on a card that can itself be pressed, so it is added after the card's own
    /// button. If there is no AddFriendToPartyMenu, a press does nothing.
    /// </summary>
    static SceneObject InviteTo(SceneObject card)
    {
        var invite = Buttons.Second(
            "INVITE",
            Place.TopLeft(18, 16, 150, 50),
            () => AddFriendToPartyMenu.instance?.ShowMenu(),
            "add-friend"
        );
        card.Add(invite);
        return invite;
    }
}
