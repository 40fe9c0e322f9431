using System.Security.Cryptography;
using Engine;

namespace Quorvale.Server;

// Everything that the server knows. One change at a time, and each is stored whole before anybody hears of it.
sealed class World : IDisposable
{
    readonly Lock gate = new();
    readonly TimeProvider clock;
    readonly PriorityQueue<Action, DateTimeOffset> due = new();

    public World(ServerOptions options)
    {
        clock = options.Clock;
        Tables = Tables.Load();
        // a port that is taken must be noticed before the folder is
        Battles = new Battles(this, options);
        try
        {
            Players = new PlayerBook(options.DataFolder, Tables.SimulatedPlayers());
        }
        catch
        {
            Battles.Dispose();
            throw;
        }
        Tokens = new Tokens(this);
        Season = new SeasonTrack(this);
        Presence = new Presence(this);
        Matches = new MatchBook(this, Battles);
        Queue = new MatchQueue(this);
        Parties = new PartyBook(this);
        Lobbies = new LobbyHost(this);
    }

    public Tables Tables { get; }
    public PlayerBook Players { get; }
    public Tokens Tokens { get; }
    public SeasonTrack Season { get; }
    public Presence Presence { get; }
    public Battles Battles { get; }
    public MatchBook Matches { get; }
    public MatchQueue Queue { get; }
    public PartyBook Parties { get; }
    public LobbyHost Lobbies { get; }

    public DateTimeOffset Now => clock.GetUtcNow();

    public static string NewKey(string kind) => $"{kind}-{RandomNumberGenerator.GetHexString(12, lowercase: true)}";

    // Runs with the first change after the given time: nobody can tell the difference, and the clock may be turned.
    public void Later(double seconds, Action action) => due.Enqueue(action, Now.AddSeconds(seconds));

    // The only way in, for calls and battles alike. What fails changes no player.
    public void Change(Action work)
    {
        lock (gate)
        {
            while (due.TryPeek(out var action, out var time) && time <= Now)
            {
                due.Dequeue();
                try
                {
                    Players.Commit(action);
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
        lock (gate)
        {
            due.Clear();
            Battles.Dispose();
            Players.Dispose();
        }
    }
}
