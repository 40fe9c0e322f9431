/// The first picture: the game's name on the night sky.
static class SplashScene
{
    public static IEnumerable<SceneObject> Create()
    {
        yield return new SceneObject("Camera") { new Camera { HalfHeight = 540, Background = "#241B44" } };
        yield return new SceneObject("Logo") { new Sprite(Pictures.Get("art/stage/logo.svg")) { UnitsPerUnit = 1 }, new T() };
    }

    class T : Component
    {
        int n;
        protected override void Step()
        {
            if (n++ < 3) Log.Info($"step {(DateTime.Now - System.Diagnostics.Process.GetCurrentProcess().StartTime).TotalSeconds:F3}");
            if (Pictures.Get("art/stage/logo.svg").IsReady)
            {
                Log.Info($"logo {(DateTime.Now - System.Diagnostics.Process.GetCurrentProcess().StartTime).TotalSeconds:F3}");
                Owner.Destroy();
            }
        }
    }
}
