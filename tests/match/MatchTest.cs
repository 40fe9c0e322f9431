using Quorvale;
using Quorvale.Api.Model;

namespace Tests;

// A client in the town, with a game server that is ready for its match.
public abstract class MatchTest : IDisposable
{
    private protected RestServer Rest { get; } = new();
    readonly Action<LogLevel, string> sink = Log.Sink;

    private protected GameServer Server { get; } = new();
    private protected HeadlessHost Host => Rest.Host;

    protected List<string> Said { get; } = [];

    protected MatchTest()
    {
        Log.Sink = (_, text) => Said.Add(text);
        SFSManager.SERVER_PORT = Server.Port;
        State.profile.Set(new() { Key = "me" });
        Tuner.Load("""{"game": {"ellipseRatio": 0.668}, "units": {}}""");
        Scenes.Add("Town", () => []);
        Scenes.Add("ConnectToGame", ConnectToGameScene.Create);
        Scenes.Add("Game", GameScene.Create);
        Scenes.Load("Town");
        Host.Frame();
    }

    public void Dispose()
    {
        Server.Dispose();
        Rest.Dispose();
        Log.Sink = sink;
    }

    protected static Match Match(string key = "match") =>
        new()
        {
            Key = key,
            GameServerIP = "127.0.0.1",
            TeamAUsers = [new() { Key = "me" }],
            Level = new() { IsSandbox = false },
        };

    // The network does not go by the game's clock: frames are short until something has arrived.
    protected void Await(Func<bool> happened)
    {
        for (int i = 0; i < 5000 && !happened(); i++)
        {
            Thread.Sleep(1);
            Host.Frame(0.0001f);
        }
        Assert.True(happened(), string.Join("\n", Said));
    }

    protected void Enter(string key = "match")
    {
        ConnectToGameController.ConnectToGame(Match(key));
        Await(() => SFSManager.gameRoom != null);
        Host.Run(4.2f);
        Assert.True(Scenes.Current == "Game", string.Join("\n", Said));
        Await(() => Server.Heard.Any(heard => heard.Command == "settings"));
    }

    private protected void Say(string command, Fields fields)
    {
        Server.Say(command, fields);
        Server.Say("t", new Fields().Put("t", 7f));
        Game.instance!.time = 0;
        Await(() => Game.instance!.time >= 7);
    }
}
