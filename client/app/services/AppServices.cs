using Quorvale.Analytics;

// What works from the first scene to the end of the program.
static class AppServices
{
    public static SceneObject Create() =>
        new("Services")
        {
            new AppLifecycleAnalytics(),
            new RemoteTuningVariables(),
            new LiveTuningManager(),
            new GooglePlayGamesManager(),
            new QuorvaleNotifications(),
            new PartyHeartbeat(),
            new SoundManager(),
        };
}
