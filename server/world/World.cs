using System.Security.Cryptography;
using Engine;

namespace Quorvale.Server;

// All of the server's state. Changes run one at a time, and each is stored before its result is sent.
sealed class World : IDisposable
{
    readonly Lock gate = new();
    readonly TimeProvider clock;
    readonly long start;
    readonly PriorityQueue<Action, TimeSpan> due = new();
    readonly DateRepair repair;

    public World(ServerOptions options)
    {
        clock = options.Clock;
        start = clock.GetTimestamp();
        Dice = new(options.Seed);
        AllowsCheats = options.AllowsCheats;
        Tables = Tables.Load();
        // first, so that a port in use is reported before the data folder is opened
        Battles = new Battles(this, options);
        try
        {
            Players = new PlayerBook(options.DataFolder, Tables.SimulatedPlayers(), Dice);
        }
        catch
        {
            Battles.Dispose();
            throw;
        }
        Tokens = new Tokens(this);
        Season = new SeasonTrack(this);
        Memberships = new Memberships(this);
        Presence = new Presence(this, clock);
        Matches = new MatchBook(this, Battles);
        Queue = new MatchQueue(this);
        Parties = new PartyBook(this);
        Lobbies = new LobbyHost(this);
        Exhibitions = new Exhibitions(this);
        Invitations = new Invitations(this);
        repair = new DateRepair(this);
    }

    public bool AllowsCheats { get; }
    public Tables Tables { get; }
    public PlayerBook Players { get; }
    public Tokens Tokens { get; }
    public SeasonTrack Season { get; }
    public Memberships Memberships { get; }
    public Presence Presence { get; }
    public Battles Battles { get; }
    public MatchBook Matches { get; }
    public MatchQueue Queue { get; }
    public PartyBook Parties { get; }
    public LobbyHost Lobbies { get; }
    public Exhibitions Exhibitions { get; }
    public Invitations Invitations { get; }

    // The machine's clock, for dates. It may be wrong, be set at any time, and goes on while the machine sleeps.
    public DateTimeOffset Now => clock.GetUtcNow();

    // The time since the server's start, which nobody can set: for how long somebody has been waiting or away.
    public TimeSpan Uptime => clock.GetElapsedTime(start);

    // All chance outside the battles, which have dice of their own. For use within `Change`.
    public Random Dice { get; }

    public static string NewKey(string kind) => $"{kind}-{RandomNumberGenerator.GetHexString(12, lowercase: true)}";

    // Schedules an action. It runs just before the first change after that time, so it needs no timer and works with a test's clock.
    public void Later(double seconds, Action action) => due.Enqueue(action, Uptime + TimeSpan.FromSeconds(seconds));

    // All access from requests and battles goes through here. If the work throws, its changes to players are rolled back.
    public void Change(Action work)
    {
        if (gate.IsHeldByCurrentThread) // what the outer change does after the inner one would not be stored
            throw new InvalidOperationException("A change cannot hold another one");
        lock (gate)
        {
            repair.FollowClock();
            while (due.TryPeek(out var action, out var time) && time <= Uptime)
            {
                due.Dequeue();
                try
                {
                    Players.Commit(Players.MustHold + action); // nobody will ask for it again
                }
                catch (Exception error)
                {
                    Log.Error($"Something that was due failed: {error}");
                }
            }
            Players.Commit(work);
        }
    }

    public T Change<T>(Func<T> work)
    {
        T result = default!;
        Change(() =>
        {
            result = work();
        });
        return result;
    }

    public void Dispose()
    {
        Battles.Dispose(); // a battle that is ending may still store its result
        Presence.Dispose();
        lock (gate)
        {
            due.Clear();
            Players.Dispose();
        }
    }
}
