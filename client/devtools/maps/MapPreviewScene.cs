// A map's buildings over the game's real ground. It follows the file while that is edited elsewhere.
static class MapPreviewScene
{
    public static IEnumerable<SceneObject> Create(MapFile file)
    {
        var camera = new Camera { Background = Palette.Night };
        yield return new SceneObject("Camera") { camera };
        yield return BattlefieldScenery.Create(hasFoundations: false);
        yield return new SceneObject("Preview") { new MapPreviewForEditor { path = file.Path } };
        yield return new SceneObject("Interface")
        {
            new Canvas(),
            new SceneObject("View", Place.Fill())
            {
                new TouchArea(),
                new MapCamera { camera = camera, map = new BattlefieldMap().Area },
            },
        };
    }
}
