using Quorvale;
using Quorvale.Api.Client;

namespace Tests;

/// The game of a new player, with the local server behind it.
public abstract class LocalGame : ServerTest, IDisposable
{
    private protected HeadlessHost Host { get; private set; } = null!;

    private protected Quorvale.Server.Player Player => Server.World.Players.Find(State.profile.t!.Key)!;

    public void Dispose()
    {
        SFSManager.Reset();
        SFSManager.SERVER_PORT = 9933;
        State.Clear();
        Configuration.ApiKey.Clear();
        Configuration.ApiKeyPrefix.Clear();
    }

    private protected void StartGame()
    {
        Host = new();
        Preferences.Open(null);
        State.Clear();
        State.timeOfLastRequest = SFSManager.lastTimeStartedConnecting = float.NegativeInfinity;
        ApiClient.lastSuccessfullResponseTime = ApiClient.lastHeartbeat = 0;
        SFSManager.SERVER_PORT = Server.World.Battles.Port;
        LoginConnectingOverlay.ENDPOINT_LIVE = Server.Address;
        LoginConnectingOverlay.isFirstShowOfSession = LoginConnectingOverlay.isWaitingForStartOfGameAction = true;
        GameScenes.Add();
        AppServices.Create().Spawn();
        Scenes.Load("Town");
        Await(() => ClickMap.Find("PLAY") != null);
    }

    /// Sockets do not go by the game's clock.
    private protected void Await(Func<bool> happened)
    {
        for (int i = 0; i < 3000 && !happened(); i++)
        {
            Thread.Sleep(1);
            Host.Frame();
        }
        Assert.True(happened());
    }
}
