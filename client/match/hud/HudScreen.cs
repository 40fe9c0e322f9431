// What players see over the battlefield beside the controls. Places are those of a screen of 1280×720.
static class HudScreen
{
    // Tells the match and its screen what they have to know of it.
    public static SceneObject Create(Hud hud, Game game, UserInterface player)
    {
        SceneObject cards = UnitCards.Create(),
            map = MapPanel.Create(hud, game),
            objective = CurrentObjectiveController.Create(Place.TopRight(20, 183, 238, 34)),
            quickChat = ChatPanel.Create(),
            command = CommandPanel.Create(hud, game),
            score = ScoreBoard.Create(hud, game),
            finding = FindingMatchScreen.Create();
        finding.Place!.Offset = new(0, -200); // below the news of the match
        hud.hudUnitSelectMenu = cards.Find<HudUnitSelectMenu>();
        hud.currentObjectiveController = objective.Find<CurrentObjectiveController>();
        hud.chatPanel = quickChat.Find<ChatPanel>();
        hud.findingMatchPanel = finding.Find<FindingMatchPanel>();
        hud.hideObjectsWhenSpectating = [command.FindChild("Gold")!, command.FindChild("ShopButton")!];
        player.legendPath = map.FindBelow<LegendPathsMiniMap>();
        player.modifiableInterfaceElements = [map.FindChild("Menu")!, command.FindChild("ShopButton")!];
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
            OverviewScreen.Create(hud),
        };
    }

    static SceneObject Corner(Place place, params SceneObject[] parts) => new("Corner", place) { new TabletComfortAdjustment(), parts };

    // Darkens the edges of the battlefield, behind all that can be read there.
    public static SceneObject Shade()
    {
        SceneObject Edge(Place place) => new("Edge", place) { new Image(Kit.PieceNamed("shade")) { IsTouchable = false } };

        var lower = Edge(Place.TopStrip(130));
        lower.Place!.AnchorMin = Vector2.Zero;
        lower.Place.AnchorMax = Vector2.UnitX;
        lower.LocalScale = new(1, -1, 1);
        return new("Shade")
        {
            new Canvas { Order = -2 },
            Edge(Place.TopStrip(90)),
            lower,
        };
    }
}
