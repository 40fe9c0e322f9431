/// What players see over the battlefield beside the controls. Places are those of a screen of 1280×720.
static class HudScreen
{
    /// Tells the match and its screen what they have to know of it.
    public static IEnumerable<SceneObject> Create(Hud hud, Game game, UserInterface player)
    {
        var cards = UnitCards.Create(Place.TopLeft(20, 20, 68, 440));
        var map = MapPanel.Create(hud, game);
        var objective = CurrentObjectiveController.Create(Place.TopRight(20, 182, 238, 36));
        var command = CommandPanel.Create(hud, game);
        hud.hudUnitSelectMenu = cards.Find<HudUnitSelectMenu>();
        hud.currentObjectiveController = objective.Find<CurrentObjectiveController>();
        player.legendPath = map.FindBelow<LegendPathsMiniMap>();
        player.modifiableInterfaceElements = [map.FindChild("Menu")!, command.FindChild("ShopButton")!];
        hud.hideObjectsWhenSpectating = [command.FindChild("Gold")!, command.FindChild("ShopButton")!];
        var finding = FindingMatchScreen.Create();
        finding.Place!.Offset = new(0, -160); // below the news of the match
        hud.findingMatchPanel = finding.Find<FindingMatchPanel>();
        return [ScoreBoard.Create(hud, game), finding, new("Sides", Place.Fill()) { new NearMiddle(), cards, map, ConnectionDisplays.Create(hud), objective, command }];
    }

    /// Darkens the edges of the battlefield, behind all that can be read there.
    public static SceneObject Shade()
    {
        SceneObject Edge(Place place) => new("Edge", place) { new Image(Kit.PieceNamed("shade")) { IsTouchable = false } };

        var lower = Edge(Place.TopStrip(130));
        lower.Place!.AnchorMin = Vector2.Zero;
        lower.Place.AnchorMax = Vector2.UnitX;
        lower.LocalScale = new(1, -1, 1);
        return new("Shade") { new Canvas { Order = -2 }, Edge(Place.TopStrip(90)), lower };
    }
}
