using Quorvale.Server;

namespace Quorvale.Desktop;

// The local server inside the game's program. A second game on the same folder joins the server of the first, and takes it over
// when the first ends.
sealed class OwnServer
{
    readonly string folder;

    // Where the address stands for other games.
    readonly string card;

    readonly CancellationTokenSource over = new();
    FileStream? claim;
    LocalServer? server;

    public OwnServer(string folder)
    {
        this.folder = folder;
        card = Path.Combine(folder, "address");
        Ready = Task.Run(Open);
    }

    // Ends when the server answers and the client knows where.
    public Task Ready { get; }

    // Raises what went wrong, a broken table for instance.
    public void Check()
    {
        if (Ready.IsFaulted)
            Ready.GetAwaiter().GetResult();
    }

    public void Stop()
    {
        over.Cancel();
        if (server == null)
            return;
        File.Delete(card);
        server.Stop().Wait(TimeSpan.FromSeconds(3));
        claim!.Dispose();
    }

    async Task Open()
    {
        Directory.CreateDirectory(folder);
        while (!Claim() && !File.Exists(card))
            await Task.Delay(50); // the other game is still starting
        if (claim != null)
        {
            await Start("http://127.0.0.1:8080", 9933);
            return;
        }
        string[] parts = File.ReadAllText(card).Split(' ');
        var (address, matchPort) = (parts[0], int.Parse(parts[1]));
        (LoginConnectingOverlay.ENDPOINT_LIVE, SFSManager.SERVER_PORT) = (address, matchPort);
        _ = TakeOver(address, matchPort);
    }

    async Task TakeOver(string address, int matchPort)
    {
        while (!Claim())
            await Task.Delay(500, over.Token);
        await Start(address, matchPort);
    }

    // Only one game can have the folder; the system lets go of it when the game dies.
    bool Claim()
    {
        string path = Path.Combine(folder, "running");
        try
        {
            claim = new(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            return true;
        }
        catch (IOException) when (File.Exists(path))
        {
            return false;
        }
    }

    async Task Start(string address, int matchPort)
    {
        File.Delete(card); // of a game that was killed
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
        (LoginConnectingOverlay.ENDPOINT_LIVE, SFSManager.SERVER_PORT) = (server.Address, server.World.Battles.Port);
        SafeFile.Write(card, $"{server.Address} {SFSManager.SERVER_PORT}");
    }
}
