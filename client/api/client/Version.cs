namespace Quorvale;

// The client's own version, and those stored in the player's profile.
public static class Version
{
    public static readonly string Client = typeof(Version).Assembly.GetName().Version!.ToString(3);

    // Version of the REST API that this client uses.
    public const string api = "1";

    const string Preference = "gameServerVersion";

    public static string GameServerVersion() => Preferences.GetText(Preference, TunerResponse.Production);

    public static void SetGameServerVerision(string gameServerVersion)
    {
        Preferences.Set(Preference, gameServerVersion);
        Log.Info($"Set game server version to: {gameServerVersion}");
        SyncVersionsWithUserProfile();
    }

    public static void SyncVersionsWithUserProfile()
    {
        // apply the choice at once, without waiting for the server
        if (State.profile.t is { } profile)
            profile.GameServerVersion = GameServerVersion();
        var versions = new ClientServerVersionData
        {
            Client = "",
            GameServer = GameServerVersion(),
            Api = api,
        };
        UserApi.SetVersion(versions, _ => { });
    }
}
