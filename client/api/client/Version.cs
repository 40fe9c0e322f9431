using Quorvale.Api;
using Quorvale.Api.Model;

namespace Quorvale;

// The versions that travel with the player's profile.
public static class Version
{
    // What the client speaks with the REST server.
    public const string api = "1";

    // Name of the tuning tables that a player gets who chose none.
    public const string Production = "production";

    const string Preference = "gameServerVersion";

    public static string GameServerVersion() => Preferences.GetText(Preference, Production);

    public static void SetGameServerVerision(string gameServerVersion)
    {
        Preferences.Set(Preference, gameServerVersion);
        Log.Info($"Set game server version to: {gameServerVersion}");
        SyncVersionsWithUserProfile();
    }

    public static void SyncVersionsWithUserProfile()
    {
        // the choice counts at once, before the server confirms it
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
