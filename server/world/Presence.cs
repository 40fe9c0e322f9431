namespace Quorvale.Server;

// Who is there. A client that runs calls every second or two.
sealed class Presence(World world)
{
    readonly Dictionary<string, DateTimeOffset> lastCalls = [];

    public void Seen(Player player)
    {
        // first, or somebody who comes back would count as never having left
        world.Queue.ForgetTheGone();
        if (!lastCalls.ContainsKey(player.Key))
            world.Parties.ExpectInvitation(player.Key);
        lastCalls[player.Key] = world.Now;
    }

    public bool IsOnline(Player player) => player.IsSimulated ? player.IsAwake : HasCalledWithin(30, player.Key);

    public bool HasCalledWithin(double seconds, string playerKey) =>
        lastCalls.TryGetValue(playerKey, out var last) && world.Now - last < TimeSpan.FromSeconds(seconds);
}
