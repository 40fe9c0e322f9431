using System.Runtime.CompilerServices;
using Quorvale;
using Quorvale.Api.Client;

namespace Tests;

// The whole game of a new player, connected to a real local server.
public abstract class LocalGame : ServerTest
{
    private protected HeadlessHost Host { get; private set; } = null!;

    // The server's record of the player.
    private protected Quorvale.Server.Player Player => Server.World.Players.Find(State.profile.t!.Key)!;

    // Changes that record for good. The next refusal would undo a change made past the server.
    private protected void ChangePlayer(Action<Quorvale.Server.Player> change) =>
        Server.World.Change(() => change(Server.World.Players.Open(Player.Key)));

    // Signs up and waits for the title screen.
    private protected void OpenTitle()
    {
        Open(FreshGame.Start());
        Await(() => ClickMap.Find("PLAY") != null);
    }

    // Quits the game and starts it once more.
    private protected void StartAgain() => Open(FreshGame.Restart());

    void Open(HeadlessHost host)
    {
        Host = host;
        LoginConnectingOverlay.ENDPOINT_LIVE = Server.Address;
        GameScenes.Add();
        AppServices.Create().Spawn();
        Scenes.Load("Town");
    }

    // Signs up, skips the tutorial, chooses a name and so gets into the open town.
    private protected void StartGame()
    {
        OpenTitle();
        Host.Press("PLAY");
        Host.Press("I KNOW IT WELL");
        Host.RunUntil(() => ChangeUsernameMenu.instance!.newUsernameField.HasFocus);
        Host.Type("Newcomer");
        Host.Press("Okay");
        Await(() => ClickMap.Find("PLAY") != null);
    }

    // Presses a button whose request reaches the server, while the answer is lost. The server may stay silent for some seconds.
    private protected void PressUnanswered(string button, string request, int silence = 0)
    {
        AllowNoServer();
        var arrived = new TestPlayer(Server.Address, LoginConnectingOverlay.GetToken()).Try(request);
        Await(() => arrived.IsCompletedSuccessfully);
        Configuration.DefaultApiClient.BasePath = FreshGame.Nowhere;
        Host.Press(button);
        for (int second = 0; second < silence; second++)
        {
            Http.AwaitAnswers();
            Host.Run(1);
        }
        Configuration.DefaultApiClient.BasePath = Server.Address;
    }

    // The requests that `action` makes are lost.
    private protected void WhileServerIsSilent(Action action)
    {
        AllowNoServer();
        Configuration.DefaultApiClient.BasePath = FreshGame.Nowhere;
        action();
        Http.AwaitAnswers();
        Host.Run(0.3f);
        Configuration.DefaultApiClient.BasePath = Server.Address;
    }

    // Waits for the match to begin, and wins it.
    private protected void WinMatch()
    {
        Await(() => Scenes.Current == "Game" && Game.instance!.IsReady());
        Host.Run(1); // until the loading screen has gone
        Clock.Turn(600);
        SFSManager.Send("debugCommand", new Fields().Put("c", "winCheat"));
        Await(() => Scenes.Current == "MatchEnd");
    }

    // Runs frames until the condition holds.
    private protected void Await(Func<bool> condition, [CallerArgumentExpression(nameof(condition))] string what = "") =>
        Waiting.Await(condition, () => Host.Frame(), what: what);
}
