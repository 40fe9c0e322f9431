// The player's eye and hand: the camera, the map behind all units by which it is dragged, and the orders.
static class MatchView
{
    // Game units across a monitor while the player looks on, and while a legend is steered. With less, towers would shoot from beyond
    // its edge.
    public const float WatchingWidth = 16.5f,
        SteeringWidth = 15;

    // Behind all that can be touched.
    const int MapLayer = -100;

    public static IEnumerable<SceneObject> Create(Box map, out UserInterface player)
    {
        var (camera, shaker) = (new Camera { Background = "#3F9FC8" }, new Shake());
        var scroll = new ScrollView { IsHorizontal = true, IsElastic = false };
        player = new() { gameViewScrollRect = scroll };
        return
        [
            new("Camera")
            {
                new CameraController
                {
                    camera = camera,
                    shaker = shaker,
                    gameViewScrollRect = scroll,
                    map = map,
                    screenWidthInGameUnits = WatchingWidth,
                    screenWidthInGameUnitsWhenNotControllingLegend = WatchingWidth,
                    screenWidthInGameUnitsWhenControllingLegend = SteeringWidth,
                },
                new SceneObject("Eye") { camera, shaker },
            },
            new("Map")
            {
                new Canvas(CanvasKind.Camera) { Layer = MapLayer },
                new SceneObject("View", Place.Center(0, 0))
                {
                    scroll,
                    new GameViewScrollRect(),
                    new SceneObject("Content", Place.Center(0, 0)),
                },
            },
            new("Player") { player },
            CommandWheel.Create(),
            Boundaries.Create(),
        ];
    }
}
