using Quorvale.Battlefield;

namespace Quorvale.Desktop;

// A whole match of ten legends, which the computer leads, with a client that watches over one side as its player would. Messages take
// the same way as in play except for the socket: server and client take turns, so that the match runs as fast as the machine can.
sealed class FollowedMatch
{
    const int FramesInStep = 3;

    // After so many frames the player looks at the next legend.
    const int FramesOnLegend = 600;

    readonly RealtimeClient connection = new();
    readonly Battle battle = SeededMatches.Begin(0, SeededMatches.Teams[0], SeededMatches.Teams[1]);
    readonly ClientView view;
    readonly Scoreboard scoreboard;
    readonly Orders orders;
    int frames;

    public FollowedMatch()
    {
        var player = battle.Sides[0].Commanders[0];
        view = new(battle, player, player.Name, playerId: 1);
        var broadcaster = new Broadcaster(battle);
        broadcaster.Join(view);
        battle.Listener = broadcaster;
        scoreboard = new(battle, broadcaster);
        orders = new(battle, broadcaster);
        Bench.LoadTuning();
        State.profile.Set(new() { Key = player.Key });
        Load();
    }

    public HeadlessHost Host { get; } = new() { MakesArt = true };

    public bool IsOver => battle.Winner != null;

    public void AddFrame(FrameTimes times)
    {
        if (frames % FramesInStep == 0)
            Step();
        times.Add(Host);
        if (++frames % FramesOnLegend == 0)
            LookAt(battle.Sides[0].Legends[frames / FramesOnLegend % battle.Sides[0].Legends.Count]);
    }

    // What the loading screen does.
    void Load()
    {
        Game.match = new() { Level = new() };
        foreach (var legend in battle.Sides.SelectMany(side => side.Legends))
        {
            var profile = Game.legendProfiles[legend.Key] = new() { Key = legend.Key, ChampionClass = legend.Rules.Key };
            Game.legendPrefabsFromKey[legend.Key] = AssetCache.GetLegendPrefab(profile)!.Find<Unit>()!;
        }
        SFSManager.sfs = connection;
        new SceneObject("Services") { new SFSManager(), new SoundManager() }.Spawn();
        connection.Enqueue(".connected", new());
        connection.Enqueue(".room", new Fields().Put("room", "match").Put("player", view.PlayerId));
        Host.Frame();
        SFSManager.gameRoom = connection.Room;
        GameScenes.Add();
        Scenes.LoadInBackground("Game");
        while (Scenes.Current != "Game")
            Host.Frame();
        Host.Frame();
    }

    static void LookAt(Legend legend) =>
        UserInterface.instance!.SelectUnit(Game.FindUnit(legend.Id), justFollow: true, forceControlToEnd: true);

    void Step()
    {
        while (connection.Sent.TryRead(out byte[]? sent))
        {
            var (command, fields) = Frame.Read(sent.AsSpan(Frame.HeadSize));
            if (command == ".ping")
                Tell(".pong", fields);
            else
                orders.Take(view, command, fields);
        }
        battle.Step();
        scoreboard.Update();
        view.Update();
        foreach (var (command, fields) in view.Take())
            Tell(command, fields);
    }

    void Tell(string command, Fields fields)
    {
        var (told, content) = Frame.Read(Frame.Write(command, fields).AsSpan(Frame.HeadSize));
        connection.Enqueue(told, content);
    }
}
