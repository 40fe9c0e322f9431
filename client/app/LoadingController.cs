using Quorvale;

// Loads the town in the background and shows how far that is.
sealed class LoadingController : Component
{
    // Ends when the server answers that the town will ask.
    public static Task Server = Task.CompletedTask;

    public required ProgressBar loadingBar;

    protected override void FirstStep()
    {
        Scenes.BackgroundPriority = LoadPriority.Low;
        loadingBar.Share = 0;
        Run(LoadTown());
    }

    IEnumerable<Wait> LoadTown()
    {
        yield return Wait.Seconds(1);
        var load = Scenes.LoadInBackground("Town");
        Scene.TrackSceneChangeAnalytics(Scene.SCENE.Town);
        while (!load.IsDone)
        {
            load.MayActivate = Server.IsCompleted;
            loadingBar.Share = load.Progress;
            yield return Wait.Seconds(0.1f);
        }
    }
}
