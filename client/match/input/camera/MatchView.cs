// Builds the camera, the draggable map behind all units, and the objects that take the player's orders.
static class MatchView
{
    // View width in game units while watching and while controlling a legend. Any narrower, and towers would shoot from
    // off screen.
    public const float WatchingWidth = 16.5f,
        SteeringWidth = 15;

    // Behind everything else that takes input.
    const int MapLayer = -100;

    public static IEnumerable<SceneObject> Create(Box map, out UserInterface player)
    {
        var camera = new Camera { Background = "#3F9FC8" };
        var shaker = new Shake();
        var scroll = new ScrollView { IsHorizontal = true, IsElastic = false };
        var wheel = CommandWheel.Create();
        player = new()
        {
            gameViewScrollRect = scroll,
            modifiableInterfaceElements = [.. wheel.Find<CommandWheel>()!.buttons.Select(button => button.Owner)],
        };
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
            wheel,
            Boundaries.Create(),
        ];
    }
}
