// The loading screen between the first scene and the town.
static class LoadingScene
{
    public static IEnumerable<SceneObject> Create()
    {
        yield return AppServices.Create();
        yield return new SceneObject("Camera") { new Camera { Background = Palette.Night } };
        var progress = TitleProgress.Create(isBeforeTown: true);
        yield return new SceneObject("Loading")
        {
            new Canvas(),
            new LoadingController { loadingBar = progress.FindBelow<ProgressBar>()! },
            TitlePicture.Create(TitlePicture.Logo("animation")),
            progress,
        };
    }

    // Prepares the logo, which would otherwise be missing for a moment when this scene opens.
    public static IEnumerable<Task> Prepare() =>
        [RigModels.Prepare(TitlePicture.LogoFigure, RigModel.UnitsPerUnit * Host.Current.ScreenSize.Y / 1080)];
}
