using Quorvale;

namespace Tests;

// The game of a new player, with the local server behind it.
public abstract class LocalGame : ServerTest
{
    private protected HeadlessHost Host { get; private set; } = null!;

    private protected Quorvale.Server.Player Player => Server.World.Players.Find(State.profile.t!.Key)!;

    private protected void StartGame()
    {
        Host = FreshGame.Start();
        SFSManager.SERVER_PORT = Server.World.Battles.Port;
        LoginConnectingOverlay.ENDPOINT_LIVE = Server.Address;
        GameScenes.Add();
        AppServices.Create().Spawn();
        Scenes.Load("Town");
        Await(() => ClickMap.Find("PLAY") != null);
    }

    // Sockets do not go by the game's clock.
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
