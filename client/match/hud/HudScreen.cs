// Builds the HUD, apart from the controls. Positions are for a screen of 1280×720.
static class HudScreen
{
    // Also stores references to the HUD's parts in `hud`, `game` and `player`.
    public static SceneObject Create(Hud hud, Game game, UserInterface player)
    {
        // All parts are built before the lines below search them for components and children. The
        // score is also handed to the spectator screen, so both must get this same object.
        SceneObject cards = UnitCards.Create(),
            map = MapPanel.Create(hud, game),
            objective = CurrentObjectiveController.Create(Place.TopRight(20, 183, 238, 34)),
            quickChat = ChatPanel.Create(),
            command = CommandPanel.Create(hud, game),
            score = ScoreBoard.Create(hud, game),
            lesson = LevelMessage.Create(),
            finding = FindingMatchScreen.Create();
        finding.Place!.Offset = new(0, -200); // below the kill feed and server messages
        // Must be set before NamedControls.Of runs, which finds the buttons of the legends' cards
        // through it and silently leaves them out when it is null.
        hud.hudUnitSelectMenu = cards.Find<HudUnitSelectMenu>();
        hud.currentObjectiveController = objective.Find<CurrentObjectiveController>();
        hud.levelMessage = lesson.Find<LevelMessage>();
        hud.chatPanel = quickChat.Find<ChatPanel>();
        hud.findingMatchPanel = finding.Find<FindingMatchPanel>();
        // Both are looked up by name among the command panel's children. Renaming one there would
        // put a null into the array.
        hud.hideObjectsWhenSpectating = [command.FindChild("Gold")!, command.FindChild("ShopButton")!];
        player.legendPath = map.FindBelow<LegendPathsMiniMap>();
        // Adds to the elements that are already registered instead of replacing them. The joystick
        // and spell buttons are included, and get their names, only if hud.controlInterface is set
        // by now.
        player.modifiableInterfaceElements = [.. player.modifiableInterfaceElements, .. NamedControls.Of(hud, map, command)];
        return new("Interface")
        {
            new Canvas(),
            hud,
            hud.canvasGroup,
            score,
            finding,
            new SceneObject("Sides", Place.Fill())
            {
                new NearMiddle(),
                Corner(Place.TopLeft(0, 0, 0, 0), cards),
                Corner(Place.TopRight(0, 0, 0, 0), map, ConnectionDisplays.Create(hud), objective, quickChat),
                command,
                SpectatorScreen.Create(hud, game, score),
            },
            FeedScreen.Create(hud, game),
            lesson,
            OverviewScreen.Create(hud),
        };
    }

    /// <summary>
    /// The corners are passed with no size of their own, so their parts are placed from the corner
    /// of the screen itself.
    /// </summary>
    static SceneObject Corner(Place place, params SceneObject[] parts) => new("Corner", place) { new NarrowScreenGrowth(), parts };

    // Darkens the top and bottom of the battlefield so that the HUD is easier to read.
    public static SceneObject Shade()
    {
        // Not touchable, as the strips lie over the battlefield and must not catch its presses.
        SceneObject Edge(Place place) => new("Edge", place) { new Image(Kit.PieceNamed("shade")) { IsTouchable = false } };

        // Starts as a strip at the top. The anchors (0, 0) and (1, 0) move it to the bottom edge
        // at full width, and the negative vertical scale turns the picture upside down, so that
        // its shading mirrors that of the upper strip.
        var lower = Edge(Place.TopStrip(130));
        lower.Place!.AnchorMin = Vector2.Zero;
        lower.Place.AnchorMax = Vector2.UnitX;
        lower.LocalScale = new(1, -1, 1);
        // The negative order puts the shade behind canvases with a higher order, so it darkens the
        // battlefield and not the HUD.
        return new("Shade")
        {
            new Canvas { Order = -2 },
            Edge(Place.TopStrip(90)),
            lower,
        };
    }
}
