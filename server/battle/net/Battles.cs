/*
 * Turns matches into rooms and leads connections to them. Begin builds the battle, registers its
 * room under the match's key and starts it, while an accept loop hands each new connection a
 * Session that looks its room up through Find. Callers, the loop and the rooms' own threads share
 * the dictionary of rooms, from which a room removes itself when it is over.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using Engine;
using Quorvale.Api.Model;
using Quorvale.Battlefield;

namespace Quorvale.Server;

// The match server: runs each battle on its own thread and admits any client that knows the match's key.
sealed class Battles : IBattles, IDisposable
{
    static readonly TimeSpan pauseAfterFailure = TimeSpan.FromSeconds(0.5);

    readonly World world;
    readonly BattleRules rules;
    readonly BattleMap map = BattleMap.Load(Path.Combine(AppContext.BaseDirectory, "content", "maps", "battlefield.xml"));
    readonly ConcurrentDictionary<string, MatchRoom> rooms = [];
    readonly TcpListener listener;
    readonly CancellationTokenSource closing = new();

    public Battles(World world, ServerOptions options)
    {
        this.world = world;
        rules = BattleRules.Read(world.Tables.TuningText);
        rules.CheckCampsOf(map);
        // Loopback admits only clients on this machine, and Begin announces the same address.
        listener = new(IPAddress.Loopback, options.MatchPort);
        try
        {
            listener.Start();
        }
        catch (SocketException error)
        {
            throw new IOException($"No match can be fought at port {options.MatchPort}: {error.Message}");
        }
        _ = AcceptClients();
    }

    /// <summary>
    /// Asks the listener, since a configured port of 0 lets the system choose one.
    /// </summary>
    public int Port => ((IPEndPoint)listener.LocalEndpoint).Port;

    public MatchRoom? Find(string key) => rooms.GetValueOrDefault(key);

    public void Begin(Match match)
    {
        match.GameServerIP = $"{IPAddress.Loopback}";
        match.GameServerPort = Port;
        var battle = new Battle(rules, map, new BattlePlans(world, rules).Of(match, world.AllowsCheats), (uint)world.Dice.Next());
        var room = new MatchRoom(world, match, battle, whenOver: () => rooms.TryRemove(match.Key!, out _));
        // Registered before it opens: a room that ended at once would otherwise remove itself
        // first and then be entered for good.
        rooms[match.Key!] = room;
        room.Open();
    }

    /// <summary>
    /// Like End and Stop, does nothing if the match has no room.
    /// </summary>
    public void Resign(string matchKey, string playerKey) => Find(matchKey)?.Resign(playerKey);

    public void End(string matchKey, int winner) => Find(matchKey)?.End(winner);

    public void Stop(string matchKey) => Find(matchKey)?.Close();

    // Afterwards no battle changes the world or writes to the log.
    public void Dispose()
    {
        closing.Cancel();
        listener.Dispose();
        // Values is a snapshot, so rooms that remove themselves while closing are still joined
        // below.
        var open = rooms.Values;
        // All are told to close before the first wait, so that they wind down side by side.
        foreach (var room in open)
            room.Close();
        foreach (var room in open)
            room.Join();
    }

    async Task AcceptClients()
    {
        while (true)
            try
            {
                // Run isn't awaited, or one client would keep the next from entering.
                _ = new Session(await listener.AcceptTcpClientAsync(closing.Token)).Run(Find);
            }
            catch (SocketException error) when (!closing.IsCancellationRequested)
            {
                // too many open files, for example: a moment later there may be fewer
                Log.WarnOnce($"Somebody could not enter a match: {error.Message}");
                await Task.Delay(pauseAfterFailure);
            }
    }
}
