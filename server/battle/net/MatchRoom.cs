using System.Collections.Concurrent;
using System.Diagnostics;
using Engine;
using Quorvale.Api.Model;
using Quorvale.Battlefield;

namespace Quorvale.Server;

// Runs one battle in real time, for those who fight it and those who watch. All of it happens on the room's own thread.
sealed class MatchRoom
{
    // The battle waits so long for players who are still loading.
    const double Patience = 30;

    // Players read the last screen before they leave.
    const double StaysOpen = 60;

    readonly World world;
    readonly Match match;
    readonly Battle battle;
    readonly Action whenOver;
    readonly Herald herald;
    readonly Scores scores;
    readonly Orders orders;
    readonly HashSet<string> awaited;
    readonly ConcurrentQueue<Action> inbox = [];
    readonly Dictionary<Session, ClientView> sessions = [];
    readonly Stopwatch watch = Stopwatch.StartNew();
    volatile bool isClosed;
    bool isBegun;

    public MatchRoom(World world, Match match, Battle battle, Action whenOver)
    {
        (this.world, this.match, this.battle, this.whenOver) = (world, match, battle, whenOver);
        battle.Audience = herald = new(battle);
        scores = new(battle, herald);
        orders = new(battle, herald);
        var commanders = battle.Sides.SelectMany(side => side.Commanders);
        awaited = [.. commanders.Where(commander => commander.IsHuman).Select(commander => commander.Key)];
    }

    public void Open() => new Thread(Run) { IsBackground = true, Name = match.Key }.Start();

    // The match was given up elsewhere, and nobody is told of an end.
    public void Close() => isClosed = true;

    public void Enter(Session session) => inbox.Enqueue(() => Let(session));

    public void Leave(Session session) => inbox.Enqueue(() => Drop(session));

    public void Take(Session session, string command, Fields fields) =>
        inbox.Enqueue(() =>
        {
            if (!sessions.TryGetValue(session, out var view))
                return;
            try
            {
                Obey(view, command, fields);
            }
            catch (Exception error)
            {
                // whatever an order brings about, the others play on
                session.End($"\"{command}\": {error.Message}");
                Drop(session);
            }
        });

    void Run()
    {
        try
        {
            GoOn(until: () => isClosed || battle.Winner != null);
            if (battle.Winner != null && !isClosed)
                End();
        }
        catch (Exception error)
        {
            Log.Error($"The battle {match.Key} broke off: {error}");
            world.Change(() => world.Matches.End(match.Key!, new() { Reason = "broken off" }));
        }
        whenOver();
        foreach (var session in sessions.Keys)
            session.Close();
    }

    void GoOn(Func<bool> until)
    {
        double next = watch.Elapsed.TotalSeconds;
        while (!until())
        {
            while (inbox.TryDequeue(out var action))
                action();
            isBegun |= awaited.Count == 0 || watch.Elapsed.TotalSeconds > Patience;
            if (isBegun && battle.Winner == null)
                Step();
            foreach (var (session, view) in sessions)
            foreach (var (command, fields) in view.Take())
                session.Send(command, fields);
            next = Math.Max(next + Battle.StepTime, watch.Elapsed.TotalSeconds - 1);
            Thread.Sleep(TimeSpan.FromSeconds(Math.Max(0, next - watch.Elapsed.TotalSeconds)));
        }
    }

    void Step()
    {
        battle.Step();
        scores.Update();
        foreach (var view in sessions.Values)
            view.Update();
    }

    void Obey(ClientView view, string command, Fields fields)
    {
        if (command == "resign")
            Resign(view);
        else
            orders.Take(view, command, fields);
        if (view.IsReady && view.Viewer is { } viewer)
            awaited.Remove(viewer.Key);
    }

    void Let(Session session)
    {
        foreach (var older in sessions.Keys.Where(older => older.User == session.User).ToList())
        {
            older.End("The same player has come in once more");
            Drop(older);
        }
        var viewer = battle.Sides.SelectMany(side => side.Commanders).FirstOrDefault(commander => commander.Key == session.User);
        var view = new ClientView(battle, viewer, viewer?.Name ?? NameOf(session.User), PlayerId(session.User));
        sessions.Add(session, view);
        herald.Join(view);
        CountSpectators();
        session.Send(".room", new Fields(2).Put("room", match.Key).Put("player", view.PlayerId));
    }

    void CountSpectators() => world.Change(() => match.NumSpectators = sessions.Values.Count(view => view.Viewer == null));

    string NameOf(string user) => world.Change(() => world.Players.Find(user)?.Profile.Username ?? "Somebody");

    int PlayerId(string user)
    {
        int index = match.TeamAUsers!.Concat(match.TeamBUsers!).ToList().FindIndex(player => player.Key == user);
        return index >= 0 ? index + 1 : 100 + sessions.Count;
    }

    void Drop(Session session)
    {
        if (!sessions.Remove(session, out var view))
            return;
        herald.Leave(view);
        CountSpectators();
        if (view.Steered is { } legend)
        {
            legend.Will.Steering.End();
            herald.Steers(legend);
        }
    }

    // Whoever gives up sees the end at once; the battle ends with the last human of a side.
    void Resign(ClientView view)
    {
        if (view.Viewer is not { } viewer || battle.Winner != null)
            return;
        if (world.Change(() => world.Matches.Desert(match, world.Players.Find(viewer.Key)!)))
        {
            battle.End(1 - viewer.Side);
            return;
        }
        view.Tell("end", new Fields(1).Put("winner", 1 - viewer.Side));
        view.Look(default, default);
        herald.Leave(view);
    }

    void End()
    {
        int winner = battle.Winner!.Value;
        // written first: players ask for their rewards as soon as they hear of the end
        world.Change(() => world.Matches.End(match.Key!, BattleResults.Of(battle)));
        herald.Tell("end", new Fields(1).Put("winner", winner));
        double end = watch.Elapsed.TotalSeconds + StaysOpen;
        GoOn(until: () => sessions.Count == 0 || watch.Elapsed.TotalSeconds > end);
    }
}
