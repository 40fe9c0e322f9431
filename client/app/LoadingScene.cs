// On the way from the title into the town.
static class LoadingScene
{
    const string Figure = "art/stage/login";

    public static IEnumerable<SceneObject> Create()
    {
        yield return AppServices.Create();
        yield return new SceneObject("Camera") { new Camera { Background = Palette.Night } };
        var logo = new SceneObject("Logo", Place.Center(0, 0)) { new FigureImage(Figure) };
        logo.Skeleton.Set(0, "animation", loops: true);
        var progress = TitleProgress.Create(isBeforeTown: true);
        yield return new SceneObject("Loading")
        {
            new Canvas(),
            new LoadingController { loadingBar = progress.FindBelow<ProgressBar>()! },
            TitlePicture.Create(logo),
            progress,
        };
    }

    // The name must not vanish on the way here.
    public static IEnumerable<Task> Prepare() => [RigModels.Prepare(Figure, RigModel.UnitsPerUnit * Host.Current.ScreenSize.Y / 1080)];
}
