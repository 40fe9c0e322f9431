using System.Text.Json;
using Engine;

namespace Quorvale.Server;

// All players and their finished matches. The players that a change has opened are stored if it succeeds, and rolled back if it fails.
sealed class PlayerBook : IDisposable
{
    const int MatchesKept = 200;

    readonly Storage storage;
    readonly Random dice;
    readonly Dictionary<string, Player> players = [];
    readonly HashSet<string> opened = [];
    readonly List<PlayedMatch> finished = [];
    bool mustHold;

    public PlayerBook(string folder, IEnumerable<Player> simulated, Random dice)
    {
        this.dice = dice;
        storage = new Storage(folder, Read);
        History.Sort((a, b) => string.CompareOrdinal(a.Match.DateFinished, b.Match.DateFinished));
        foreach (var player in simulated)
            players.Add(player.Key, player);
    }

    public IReadOnlyCollection<Player> All => players.Values;

    // Finished matches, oldest first.
    public List<PlayedMatch> History { get; } = [];

    public void Add(Player player)
    {
        players.Add(player.Key, player);
        opened.Add(player.Key);
    }

    public bool IsHuman(string? key) => Find(key) is { IsSimulated: false };

    // For reading only. To change a player use `Open`, or the change is not stored.
    public Player? Find(string? key) => key == null ? null : players.GetValueOrDefault(key);

    public Player Open(string key)
    {
        var player = Find(key) ?? throw BadCall.Missing("player");
        opened.Add(key);
        return player;
    }

    // The simulated players who are online, in random order.
    public List<Player> Awake()
    {
        Player[] awake = [.. All.Where(player => player.IsAwake)];
        dice.Shuffle(awake);
        return [.. awake];
    }

    // Picks simulated players who are online and not among `others`, with ratings near that of `others[0]`. Those who are taken come last.
    public List<Player> Simulated(int count, List<string> others, Func<Player, bool> isTaken)
    {
        const int ratingJitter = 120;
        int rating = RatingOf(Find(others[0])!);
        return
        [
            .. All.Where(player => player.IsAwake && !others.Contains(player.Key))
                .OrderBy(isTaken)
                .ThenBy(player => Math.Abs(RatingOf(player) - rating) + dice.Next(ratingJitter))
                .Take(count),
        ];
    }

    static int RatingOf(Player player) => player.Profile.TrueElo ?? 0;

    public void Remember(PlayedMatch match)
    {
        finished.Add(match);
        MustHold();
    }

    // For a change that can't be made once more, such as the end of a match: it holds even if the disk is full. Call it within the change.
    public void MustHold() => mustHold = true;

    public void Commit(Action change)
    {
        try
        {
            change();
            Store();
        }
        catch
        {
            RollBack();
            throw;
        }
        finally
        {
            opened.Clear();
            finished.Clear();
            mustHold = false;
        }
    }

    // Returns once all that has happened is safe from a power cut.
    public void Flush() => storage.Flush();

    public void Dispose() => storage.Dispose();

    void Store()
    {
        var change = new Dictionary<string, byte[]?>();
        foreach (string key in opened.Where(key => !players[key].IsSimulated))
        {
            byte[] json = JsonSerializer.SerializeToUtf8Bytes(players[key], ServerJson.Default.Player);
            if (!json.AsSpan().SequenceEqual(storage.Documents.GetValueOrDefault("player/" + key)))
                change["player/" + key] = json;
        }
        foreach (var match in finished)
            change["match/" + match.Match.Key] = JsonSerializer.SerializeToUtf8Bytes(match, ServerJson.Default.PlayedMatch);
        int old = Math.Max(0, History.Count + finished.Count - MatchesKept);
        foreach (var match in History.Take(old))
            change["match/" + match.Match.Key] = null;
        if (change.Count == 0)
            return;
        try
        {
            storage.Write(change, mustHold);
        }
        catch (Exception error)
        {
            Log.Warning($"Nothing was changed, as it can't be stored: {error.Message}");
            throw new Refusal("Nothing can be saved now. Is the disk full?");
        }
        History.AddRange(finished);
        History.RemoveRange(0, old);
    }

    void RollBack()
    {
        foreach (string key in opened.Where(key => !players[key].IsSimulated))
        {
            players.Remove(key);
            if (storage.Documents.TryGetValue("player/" + key, out byte[]? json))
                Read("player/" + key, json);
        }
    }

    void Read(string document, byte[] json)
    {
        string key;
        if (document.StartsWith("player/"))
        {
            var player = JsonSerializer.Deserialize(json, ServerJson.Default.Player)!;
            players[key = player.Key] = player;
        }
        else
        {
            var match = JsonSerializer.Deserialize(json, ServerJson.Default.PlayedMatch)!;
            History.Add(match);
            key = match.Match.Key!;
        }
        if (!document.EndsWith("/" + key))
            throw new JsonException($"It says that it is {key}");
    }
}
