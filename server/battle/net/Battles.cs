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
    readonly World world;
    readonly bool allowsCheats;
    readonly BattleRules rules;
    readonly BattleMap map = BattleMap.Load(Path.Combine(AppContext.BaseDirectory, "content", "maps", "battlefield.xml"));
    readonly ConcurrentDictionary<string, MatchRoom> rooms = [];
    readonly TcpListener listener;

    public Battles(World world, ServerOptions options)
    {
        this.world = world;
        allowsCheats = options.AllowsCheats;
        rules = BattleRules.Read(world.Tables.TuningText);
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

    public int Port => ((IPEndPoint)listener.LocalEndpoint).Port;

    public MatchRoom? Find(string key) => rooms.GetValueOrDefault(key);

    public void Begin(Match match)
    {
        var battle = new Battle(rules, map, new BattlePlans(world, rules).Of(match, allowsCheats), (uint)Random.Shared.Next());
        var room = new MatchRoom(world, match, battle, whenOver: () => rooms.TryRemove(match.Key!, out _));
        rooms[match.Key!] = room;
        room.Open();
    }

    public void Stop(string matchKey) => Find(matchKey)?.Close();

    public void Dispose()
    {
        listener.Dispose();
        foreach (var room in rooms.Values)
            room.Close();
    }

    async Task AcceptClients()
    {
        try
        {
            while (true)
                _ = new Session(await listener.AcceptTcpClientAsync()).Run(Find);
        }
        catch (Exception error) when (error is SocketException or ObjectDisposedException)
        {
            Log.Debug("No more matches can be entered");
        }
    }
}
