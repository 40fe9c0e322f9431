namespace Quorvale.Server;

// Tracks which players are online. A running client calls every second or two.
sealed class Presence : IDisposable
{
    static readonly TimeSpan second = TimeSpan.FromSeconds(1);

    readonly World world;
    readonly ITimer heart;
    readonly Dictionary<string, int> lastCalls = [];

    // Seconds in which the server could be called: its own standstill is nobody's absence.
    volatile int beats;

    public Presence(World world, TimeProvider clock)
    {
        this.world = world;
        heart = clock.CreateTimer(_ => beats++, null, second, second);
    }

    public void Seen(Player player)
    {
        // before the call is recorded, or a returning player would keep a stale place in the queue
        world.Queue.RemoveOfflinePlayers();
        if (!lastCalls.ContainsKey(player.Key))
            world.Invitations.Arrived(player);
        lastCalls[player.Key] = beats;
    }

    public bool IsOnline(Player player) => player.IsSimulated ? player.IsAwake : HasCalledWithin(30, player.Key);

    // Online, and neither in a party nor in a match nor waiting for one.
    public bool IsFree(Player player) =>
        IsOnline(player) && world.Parties.JoinedBy(player) == null && !IsTaken(player) && !world.Queue.Holds(player);

    // In a match, about to play one before spectators, or together with a person.
    public bool IsTaken(Player player) =>
        world.Matches.CurrentOf(player) != null
        || world.Tables.Accounts.Company.IsOnStage(player.Key)
        || world.Parties.JoinedBy(player)?.Users!.Exists(user => world.Players.IsHuman(user.Key)) == true;

    public bool HasCalledWithin(double seconds, string playerKey) =>
        lastCalls.TryGetValue(playerKey, out int last) && beats - last < seconds;

    public void Dispose() => heart.Dispose();
}
