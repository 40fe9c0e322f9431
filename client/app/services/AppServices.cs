// The services that run from the first scene until the program ends.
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
            new LobbyFarewell(),
            new InvitationNotice(),
            new SoundManager(),
        };
}
