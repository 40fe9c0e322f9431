// Creates the town's camera and the scroll view that moves it, which lies behind all other touch targets.
static class TownView
{
    const int BehindAll = -100;

    public static IEnumerable<SceneObject> Create(TownMap map, SceneObject clouds)
    {
        var scroll = new ScrollView { IsHorizontal = true, IsElastic = false };
        yield return new SceneObject("Camera")
        {
            new Camera { Background = "#5FB4EA" },
            new TownCameraController
            {
                screenWidthInGameUnits = map.CameraWidth,
                town = map.Bounds,
                gameViewScrollRect = scroll,
                clouds = clouds.Find<Animator>(),
            },
        }.At(map.CameraPlace.X, map.CameraPlace.Y);
        yield return new SceneObject("View")
        {
            new Canvas(CanvasKind.Camera) { Layer = BehindAll },
            new SceneObject("Street", Place.Fill()) { scroll, new SceneObject("Content", Place.Center(0, 0)) },
        };
    }
}
