// Loads the town in the background and shows how far that is.
sealed class LoadingController : Component
{
    // Completes when the server that the town needs is ready. If it fails, the game cannot start.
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
            load.MayActivate = Server.IsCompletedSuccessfully;
            if (Server.Exception?.InnerException is { } error)
            {
                Log.Error($"The game cannot start. {(error is DataFolderException ? error.Message : error)}");
                loadingBar.Owner.Parent!.Active = false;
                StartTroubleScreen.Create(error).Spawn();
                yield break;
            }
            loadingBar.Share = load.Progress;
            yield return Wait.Seconds(0.1f);
        }
    }
}
