using System.Net.Sockets;
using Quorvale.Server;

namespace Quorvale.Desktop;

// The local server inside the game's program.
sealed class OwnServer
{
    LocalServer? server;

    // `allowsCheats` lets the battles obey the developers' commands.
    public OwnServer(string folder, bool allowsCheats) => Ready = Task.Run(() => Open(folder, allowsCheats));

    // Completes when the server is up and the client has its address; fails if something keeps it from starting, such as a damaged file.
    public Task Ready { get; }

    public void Stop() => server?.Stop().Wait(TimeSpan.FromSeconds(3));

    async Task Open(string folder, bool allowsCheats)
    {
        // friends' games look for this one where it was at first, and have their accounts under that address: other ports only stand in
        string memory = Path.Combine(folder, "port");
        List<ushort> known = [];
        Try(() => known = [.. (SafeFile.Read(memory) ?? "").Split(' ').Where(word => ushort.TryParse(word, out _)).Select(ushort.Parse)]);
        foreach (ushort port in (ushort[])[.. known.DefaultIfEmpty((ushort)8080), 0])
        {
            try
            {
                server = await Start(port);
                break;
            }
            catch (Exception error) when (port != 0 && error is IOException or SocketException) { } // reserved or taken, perhaps by another game
        }
        ushort taken = (ushort)new Uri(server!.Address).Port;
        if (!known.Contains(taken))
            Try(() => SafeFile.Write(memory, string.Join(' ', [.. known, taken])));
        LoginConnectingOverlay.ENDPOINT_LIVE = server.Address;
        Log.Info($"Ready at {server.Address}"); // where a friend's game finds it

        Task<LocalServer> Start(int port) =>
            LocalServer.Start(
                new()
                {
                    Port = port,
                    MatchPort = 0, // each match names it
                    DataFolder = folder,
                    AllowsCheats = allowsCheats,
                }
            );
    }

    static void Try(Action action)
    {
        try
        {
            action();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Friends' games may not find this one next time: {error.Message}");
        }
    }
}
