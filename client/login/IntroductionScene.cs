// Greets newcomers in front of the town gate.
static class IntroductionScene
{
    /// <summary>
    /// The iterator builds each object only when the caller reaches it, the camera first.
    /// </summary>
    public static IEnumerable<SceneObject> Create()
    {
        yield return new SceneObject("Camera") { new Camera { Background = Palette.Night } };
        // The logo starts in its loop, with no loading animation, and the town loads only on a
        // press.
        yield return new SceneObject("Introduction")
        {
            new Canvas(),
            TitlePicture.Create(TitlePicture.Logo("menuLoop")),
            Texts.OverWorld("WELCOME TO QUORVALE!", Place.Bottom(0, 122, 900, 60), 40),
            Buttons.Main("PLAY", Place.Bottom(0, 24, 352, 84), () => Scene.Load(Scene.SCENE.Town), "swords", 36),
        };
    }
}
