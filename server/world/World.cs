using System.Security.Cryptography;
using System.Text.Json;
using Engine;

namespace Quorvale.Server;

/// Everything that the server knows. One change at a time, and each is stored whole before anybody hears of it.
sealed class World : IDisposable
{
    const int MatchesKept = 200;

    readonly Lock gate = new();
    readonly Storage storage;
    readonly TimeProvider clock;
    readonly Dictionary<string, Player> players = [];
    readonly HashSet<string> opened = [];
    readonly List<PlayedMatch> finished = [];
    readonly PriorityQueue<Action, DateTimeOffset> due = new();

    public World(ServerOptions options)
    {
        clock = options.Clock;
        Tables = Tables.Load();
        storage = new Storage(options.DataFolder);
        foreach (var (key, json) in storage.Documents)
        {
            if (key.StartsWith("player/"))
                Restore(json);
            else
                PlayedMatches.Add(JsonSerializer.Deserialize(json, SavedJson.Default.PlayedMatch)!);
        }
        PlayedMatches.Sort((a, b) => string.CompareOrdinal(a.Match.DateFinished, b.Match.DateFinished));
        foreach (var player in Tables.SimulatedPlayers())
            players.Add(player.Key, player);
        Tokens = new Tokens(this);
        Season = new SeasonTrack(this);
        Presence = new Presence(this);
        Matches = new MatchBook(this, new QuietBattles());
        Queue = new MatchQueue(this);
        Parties = new PartyBook(this);
        Lobbies = new LobbyHost(this);
    }

    public Tables Tables { get; }
    public Tokens Tokens { get; }
    public SeasonTrack Season { get; }
    public Presence Presence { get; }
    public MatchBook Matches { get; }
    public MatchQueue Queue { get; }
    public PartyBook Parties { get; }
    public LobbyHost Lobbies { get; }

    public DateTimeOffset Now => clock.GetUtcNow();

    public IReadOnlyCollection<Player> Players => players.Values;

    /// Oldest first.
    public List<PlayedMatch> PlayedMatches { get; } = [];

    public static string NewKey(string kind) => $"{kind}-{RandomNumberGenerator.GetHexString(12, lowercase: true)}";

    public void Add(Player player)
    {
        players.Add(player.Key, player);
        opened.Add(player.Key);
    }

    /// To read. Whoever changes a player opens it.
    public Player? Find(string? key) => key == null ? null : players.GetValueOrDefault(key);

    public Player Open(string key)
    {
        var player = Find(key) ?? throw BadCall.Missing("player");
        opened.Add(key);
        return player;
    }

    /// Some of those who are awake, in any order.
    public List<Player> Simulated(int count, List<string> except)
    {
        Player[] all = [.. Players.Where(player => player.IsAwake && !except.Contains(player.Key))];
        Random.Shared.Shuffle(all);
        return [.. all.Take(count)];
    }

    public void Keep(PlayedMatch match) => finished.Add(match);

    /// Runs with the first call after the given time: nobody can tell the difference, and the clock may be turned.
    public void Later(double seconds, Action action) => due.Enqueue(action, Now.AddSeconds(seconds));

    /// The only way in. What fails changes no player.
    public void Change(Action work)
    {
        lock (gate)
        {
            while (due.TryPeek(out var action, out var time) && time <= Now)
            {
                due.Dequeue();
                try
                {
                    Commit(action);
                }
                catch (Exception error)
                {
                    Log.Error($"Something that was due failed: {error}");
                }
            }
            Commit(work);
        }
    }

    public T Change<T>(Func<T> work)
    {
        T result = default!;
        Change(() => { result = work(); });
        return result;
    }

    public void Dispose() => storage.Dispose();

    void Commit(Action work)
    {
        try
        {
            work();
            Save();
        }
        catch
        {
            TakeBack();
            throw;
        }
        finally
        {
            opened.Clear();
            finished.Clear();
        }
    }

    void Save()
    {
        var change = new Dictionary<string, byte[]?>();
        foreach (string key in opened)
        {
            if (players[key].IsSimulated)
                continue;
            byte[] json = JsonSerializer.SerializeToUtf8Bytes(players[key], SavedJson.Default.Player);
            if (!json.AsSpan().SequenceEqual(storage.Documents.GetValueOrDefault("player/" + key)))
                change["player/" + key] = json;
        }
        foreach (var match in finished)
            change["match/" + match.Match.Key] = JsonSerializer.SerializeToUtf8Bytes(match, SavedJson.Default.PlayedMatch);
        int old = Math.Max(0, PlayedMatches.Count + finished.Count - MatchesKept);
        foreach (var match in PlayedMatches.Take(old))
            change["match/" + match.Match.Key] = null;
        if (change.Count == 0)
            return;
        storage.Write(change);
        PlayedMatches.AddRange(finished);
        PlayedMatches.RemoveRange(0, old);
    }

    void TakeBack()
    {
        foreach (string key in opened.Where(key => !players[key].IsSimulated))
        {
            players.Remove(key);
            if (storage.Documents.TryGetValue("player/" + key, out byte[]? json))
                Restore(json);
        }
    }

    void Restore(byte[] json)
    {
        var player = JsonSerializer.Deserialize(json, SavedJson.Default.Player)!;
        players.Add(player.Key, player);
    }
}
