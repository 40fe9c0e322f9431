/// The town, the place between matches.
static class TownScene
{
    public static IEnumerable<SceneObject> Create()
    {
        var map = TownMap.Load();
        yield return new SceneObject("Camera") { new Camera { HalfHeight = 13.51f * 9 / 32f, Background = "#5FB4EA" } }.At(map.CameraPlace.X, map.CameraPlace.Y);
        foreach (var thing in TownScenery.Create(map))
            yield return thing;
    }
}
