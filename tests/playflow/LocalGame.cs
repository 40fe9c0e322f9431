using System.Runtime.CompilerServices;
using Quorvale;

namespace Tests;

// The whole game of a new player, connected to a real local server.
public abstract class LocalGame : ServerTest
{
    private protected HeadlessHost Host { get; private set; } = null!;

    // The server's record of the player.
    private protected Quorvale.Server.Player Player => Server.World.Players.Find(State.profile.t!.Key)!;

    // Signs up and waits until the town can be used.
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

    // Runs frames until the condition holds.
    private protected void Await(Func<bool> condition, [CallerArgumentExpression(nameof(condition))] string what = "") =>
        Waiting.Await(condition, () => Host.Frame(), what: what);
}
