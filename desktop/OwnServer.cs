using Quorvale.Server;

namespace Quorvale.Desktop;

// The local server inside the game's program. A second game on the same folder joins the server of the first, and takes it over
// when the first ends.
sealed class OwnServer
{
    readonly string folder;

    // The file from which other running games read the server's address.
    readonly string addressFile;

    readonly CancellationTokenSource stopping = new();
    FileStream? lockFile;
    LocalServer? server;

    public OwnServer(string folder)
    {
        this.folder = folder;
        addressFile = Path.Combine(folder, "address");
        Ready = Task.Run(Open);
    }

    // Completes when the server is up and the client has its address.
    public Task Ready { get; }

    // Rethrows the error if the server failed to start, for instance because of a broken table.
    public void Check()
    {
        if (Ready.IsFaulted)
            Ready.GetAwaiter().GetResult();
    }

    public void Stop()
    {
        stopping.Cancel();
        if (server == null)
            return;
        File.Delete(addressFile);
        server.Stop().Wait(TimeSpan.FromSeconds(3));
        lockFile!.Dispose();
    }

    async Task Open()
    {
        Directory.CreateDirectory(folder);
        while (!TryLock() && !File.Exists(addressFile))
            await Task.Delay(50); // the other game is still starting
        if (lockFile != null)
        {
            await Start("http://127.0.0.1:8080", 9933);
            return;
        }
        string[] parts = File.ReadAllText(addressFile).Split(' ');
        var address = parts[0];
        var matchPort = int.Parse(parts[1]);
        LoginConnectingOverlay.ENDPOINT_LIVE = address;
        SFSManager.SERVER_PORT = matchPort;
        _ = TakeOver(address, matchPort);
    }

    async Task TakeOver(string address, int matchPort)
    {
        while (!TryLock())
            await Task.Delay(500, stopping.Token);
        await Start(address, matchPort);
    }

    // Takes the folder's lock file. Only one game can hold it, and the system releases it if that game dies.
    bool TryLock()
    {
        string path = Path.Combine(folder, "running");
        try
        {
            lockFile = new(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            return true;
        }
        catch (IOException) when (File.Exists(path))
        {
            return false;
        }
    }

    async Task Start(string address, int matchPort)
    {
        File.Delete(addressFile); // left behind by a game that was killed
        try
        {
            server = await LocalServer.Start(
                new()
                {
                    Port = new Uri(address).Port,
                    MatchPort = matchPort,
                    DataFolder = folder,
                }
            );
        }
        catch (IOException) // one of the ports is taken
        {
            server = await LocalServer.Start(new() { MatchPort = 0, DataFolder = folder });
        }
        LoginConnectingOverlay.ENDPOINT_LIVE = server.Address;
        SFSManager.SERVER_PORT = server.World.Battles.Port;
        SafeFile.Write(addressFile, $"{server.Address} {SFSManager.SERVER_PORT}");
    }
}
