using System.Runtime.CompilerServices;
using Quorvale;
using Quorvale.Api.Model;

namespace Tests;

// A client in the town, with a game server that is ready for its match.
public abstract class MatchTest : GameTest
{
    private protected RestServer Rest { get; } = new();

    private protected GameServer Server { get; } = new();
    private protected HeadlessHost Host => Rest.Host;

    protected MatchTest()
    {
        State.profile.Set(new() { Key = "me" });
        Tuner.Load("""{"game": {"ellipseRatio": 0.668}, "units": {}}""");
        Scenes.Add("Town", () => []);
        Scenes.Add("ConnectToGame", ConnectToGameScene.Create);
        Scenes.Add("Game", GameScene.Create);
        Scenes.Load("Town");
        Host.Frame();
    }

    public override void Dispose()
    {
        Server.Dispose();
        Rest.Dispose();
        base.Dispose();
    }

    protected Match Match(string key = "match") =>
        new()
        {
            Key = key,
            GameServerIP = "127.0.0.1",
            GameServerPort = Server.Port,
            TeamAUsers = [new() { Key = "me" }],
            Level = new() { IsSandbox = false },
        };

    // Runs very short frames until the condition holds, so that hardly any game time passes while a message is on its way.
    protected void Await(Func<bool> condition, [CallerArgumentExpression(nameof(condition))] string what = "") =>
        Waiting.Await(condition, () => Host.Frame(0.0001f), what: what);

    protected void Enter(string key = "match") => Enter(Match(key));

    protected void Enter(Match match)
    {
        ConnectToGameController.ConnectToGame(match);
        Await(() => SFSManager.gameRoom != null);
        Host.Run(4.2f);
        Assert.True(Scenes.Current == "Game", string.Join("\n", Said));
        Await(() => Server.Heard.Any(heard => heard.Command == "settings"));
    }

    // Sends a command over the network and waits until the client has processed it.
    private protected void Say(string command, Fields fields)
    {
        Server.Say(command, fields);
        Server.Say("t", new Fields().Put("t", 7f));
        Game.instance!.time = 0;
        Await(() => Game.instance!.time >= 7);
    }
}
