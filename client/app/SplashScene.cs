/// The first picture: the game's name on the night sky.
static class SplashScene
{
    public static IEnumerable<SceneObject> Create()
    {
        yield return new SceneObject("Camera") { new Camera { HalfHeight = 540, Background = "#241B44" } };
        yield return new SceneObject("Logo") { new Sprite(Pictures.Get("art/stage/logo.svg")) { UnitsPerUnit = 1 } };
    }
}
