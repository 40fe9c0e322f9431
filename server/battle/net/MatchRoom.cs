using System.Collections.Concurrent;
using System.Diagnostics;
using Engine;
using Quorvale.Api.Model;
using Quorvale.Battlefield;

namespace Quorvale.Server;

// Runs one battle in real time for its players and spectators. All of its state is used on the room's own thread only.
sealed class MatchRoom
{
    // Seconds that the battle waits for players who are still loading.
    const double LoadingTimeout = 30;

    // Seconds that the room stays open after the end, while players read the result.
    const double SecondsOpenAfterEnd = 60;

    // Counted in steps, since the server's own standstill is nobody's silence.
    const int LongestSilence = (int)(10 / Battle.StepTime);

    static readonly TimeSpan longestWait = TimeSpan.FromSeconds(2);

    readonly World world;
    readonly Match match;
    readonly Battle battle;
    readonly Action whenOver;
    readonly Broadcaster broadcaster;
    readonly Scoreboard scoreboard;
    readonly Lesson? lesson;
    readonly Cameras cameras;
    readonly Orders orders;
    readonly Attendance attendance;
    readonly HashSet<string> awaited;
    readonly ConcurrentQueue<Action> inbox = [];
    readonly Dictionary<Session, ClientView> sessions = [];
    readonly Stopwatch watch = Stopwatch.StartNew();

    // A match without humans costs nothing while nobody watches: it sleeps until somebody comes.
    readonly bool isExhibition;
    readonly AutoResetEvent visit = new(false);
    readonly Thread thread;
    volatile bool isClosed;
    bool isBegun;

    public MatchRoom(World world, Match match, Battle battle, Action whenOver)
    {
        this.world = world;
        this.match = match;
        this.battle = battle;
        this.whenOver = whenOver;
        battle.Listener = broadcaster = new(battle);
        scoreboard = new(battle, broadcaster);
        cameras = new(battle, broadcaster);
        var commanders = battle.Sides.SelectMany(side => side.Commanders);
        awaited = [.. commanders.Where(commander => commander.IsHuman).Select(commander => commander.Key)];
        isExhibition = awaited.Count == 0;
        lesson = isExhibition ? null : Lessons.Find(match.Level?.VersionedLevelId, battle, broadcaster);
        orders = new(battle, broadcaster, lesson);
        attendance = new(world, battle, broadcaster, inbox.Enqueue);
        thread = new(Run) { IsBackground = true, Name = match.Key };
    }

    // Whether the computer plays for this user here.
    public bool IsSimulated(string user) =>
        battle.Plan.Sides.Any(side => side.Commanders.Any(commander => commander.Key == user && !commander.IsHuman));

    public void Open() => thread.Start();

    // For a player who has resigned through the REST API, who may be here or not.
    public void Resign(string user) =>
        inbox.Enqueue(() =>
        {
            awaited.Remove(user);
            if (sessions.FirstOrDefault(entry => entry.Key.User == user).Value is { } view)
                Resign(view);
            else if (PlayerOf(user) is { } player)
                attendance.Resign(player);
        });

    // For a match that was resigned through the REST API.
    public void End(int winner) => inbox.Enqueue(() => battle.End(winner));

    // Stops the room without announcing a winner.
    public void Close()
    {
        isClosed = true;
        visit.Set();
    }

    // Waits for the last step of a room that has been closed.
    public void Join() => thread.Join(longestWait);

    public void Enter(Session session)
    {
        inbox.Enqueue(() => Admit(session));
        visit.Set();
    }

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
                // a failing order ends only its sender's session
                session.End($"\"{command}\": {error.Message}");
                Drop(session);
            }
        });

    void Run()
    {
        try
        {
            RunSteps(until: () => isClosed || battle.Winner != null);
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

    void RunSteps(Func<bool> until)
    {
        double next = watch.Elapsed.TotalSeconds;
        while (!until())
        {
            while (inbox.TryDequeue(out var action))
                action();
            if (isExhibition && sessions.Count == 0 && battle.Winner == null)
            {
                visit.WaitOne();
                next = watch.Elapsed.TotalSeconds;
                continue;
            }
            if (!isBegun && (awaited.Count == 0 || watch.Elapsed.TotalSeconds > LoadingTimeout))
                Begin();
            if (battle.Winner != null || (isBegun && orders.IsPaused))
                UpdateViews(); // for those who were still loading at the end; and a sandbox that was reset shows how it begins
            else if (isBegun)
                Step();
            foreach (var (session, view) in sessions)
            foreach (var (command, fields) in view.Take())
                session.Send(command, fields);
            next = Math.Max(next + Battle.StepTime, watch.Elapsed.TotalSeconds - 1);
            Thread.Sleep(TimeSpan.FromSeconds(Math.Max(0, next - watch.Elapsed.TotalSeconds)));
        }
    }

    // The time for which the players were loading doesn't count. Somebody may have resigned meanwhile.
    void Begin()
    {
        isBegun = true;
        if (!isExhibition)
            world.Change(() =>
            {
                if (match.DateFinished == null)
                    match.DateStarted = world.Now.ToText();
            });
    }

    void Step()
    {
        do battle.Step();
        while (HasOverslept());
        lesson?.Step();
        scoreboard.Update();
        cameras.Update();
        foreach (var (session, view) in sessions)
            if (++session.StepsOfSilence > LongestSilence) // the player's machine sleeps or hangs, and the connection may outlast that
                LetGo(view);
        UpdateViews();
    }

    void UpdateViews()
    {
        foreach (var view in sessions.Values)
            view.Update();
    }

    // Spectators know how long a match has been going on. Only a tutorial waits for them, as it would soon be over.
    bool HasOverslept() => isExhibition && match.IsMultiplayer == true && battle.Winner == null && battle.Time < watch.Elapsed.TotalSeconds;

    void Obey(ClientView view, string command, Fields fields)
    {
        if (command == "resign")
            Resign(view);
        else
            orders.Take(view, command, fields);
        if (view.IsReady && view.Viewer is { } viewer)
            awaited.Remove(viewer.Key);
    }

    void Admit(Session session)
    {
        foreach (var older in sessions.Keys.Where(older => older.User == session.User).ToList())
        {
            older.End("The same player has come in once more");
            Remove(older);
        }
        bool hasResigned = world.Change(() => match.ResignedUsers!.Contains(session.User)); // and may watch
        var viewer = hasResigned ? null : PlayerOf(session.User);
        var view = new ClientView(battle, viewer, viewer?.Name ?? NameOf(session.User), PlayerId(session.User));
        sessions.Add(session, view);
        broadcaster.Join(view);
        if (viewer != null)
            attendance.Enter(viewer);
        CountSpectators();
        session.Send(".room", new Fields(2).Put("room", match.Key).Put("player", view.PlayerId));
    }

    Commander? PlayerOf(string user) => battle.Sides.SelectMany(side => side.Commanders).FirstOrDefault(player => player.Key == user);

    void CountSpectators() => world.Change(() => match.NumSpectators = sessions.Values.Count(view => view.Viewer == null));

    string NameOf(string user) => world.Change(() => world.Players.Find(user)?.Profile.Username ?? "Somebody");

    int PlayerId(string user)
    {
        int index = match.TeamAUsers!.Concat(match.TeamBUsers!).ToList().FindIndex(player => player.Key == user);
        return index >= 0 ? index + 1 : 100 + sessions.Count;
    }

    void Drop(Session session)
    {
        if (Remove(session) is { } player)
            attendance.DropOut(player);
    }

    // Returns the player who was still in the battle with this session, if any.
    Commander? Remove(Session session)
    {
        if (!sessions.Remove(session, out var view))
            return null;
        LetGo(view);
        bool wasPresent = broadcaster.Leave(view);
        CountSpectators();
        return wasPresent ? view.Viewer : null;
    }

    // The legend that the client steers fights on by itself, and others of its side can take it.
    void LetGo(ClientView view)
    {
        view.Followed = null; // or the legend would wait for a player who has only turned to the shop
        if (view.Steered is not { } legend)
            return;
        legend.Directives.Steering.End();
        broadcaster.OnSteeringChanged(legend);
    }

    // A player who resigns sees the end at once. The battle itself ends when the last human of a side resigns.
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
        LetGo(view);
        broadcaster.Leave(view);
        attendance.Resign(viewer);
    }

    void End()
    {
        int winner = battle.Winner!.Value;
        // store the result first: clients ask for their rewards as soon as they receive "end"
        world.Change(() => world.Matches.End(match.Key!, BattleResults.Of(battle)));
        broadcaster.TellResult(winner);
        double end = watch.Elapsed.TotalSeconds + SecondsOpenAfterEnd;
        // somebody may just be coming in, and would wait for an answer in vain
        RunSteps(until: () => isClosed || (sessions.Count == 0 && inbox.IsEmpty) || watch.Elapsed.TotalSeconds > end);
    }
}
