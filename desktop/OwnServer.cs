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
        // friends' games look for this one where it was the last time, and have their accounts under that address
        string memory = Path.Combine(folder, "port");
        ushort port = 8080;
        Try(() => port = ushort.TryParse(SafeFile.Read(memory), out ushort last) ? last : port);
        try
        {
            server = await Start(port);
        }
        catch (Exception error) when (error is IOException or SocketException) // the port is reserved or taken, perhaps by another game
        {
            server = await Start(0);
        }
        int taken = new Uri(server.Address).Port;
        if (taken != port)
            Try(() => SafeFile.Write(memory, $"{taken}"));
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
