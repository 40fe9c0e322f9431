using System.Net;
using System.Net.Sockets;
using Quorvale.Server;

namespace Quorvale.Desktop;

/// The local server inside the game's program. A second game on the same folder joins the server of the first.
sealed class OwnServer
{
    const int UsualPort = 8080,
        UsualMatchPort = 9933;

    readonly FileStream? card;
    readonly Task<LocalServer>? starting;

    public OwnServer(string folder)
    {
        Directory.CreateDirectory(folder);
        string path = Path.Combine(folder, "running");
        try
        {
            card = new(path, FileMode.Create, FileAccess.Write, FileShare.Read, 1, FileOptions.DeleteOnClose);
        }
        catch (IOException)
        {
            (Address, MatchPort) = ReadCard(path);
            return;
        }
        (int port, MatchPort) = (FreePort(UsualPort), FreePort(UsualMatchPort));
        Address = $"http://127.0.0.1:{port}";
        card.Write(System.Text.Encoding.UTF8.GetBytes($"{Address} {MatchPort}"));
        starting = Task.Run(() => LocalServer.Start(new() { Port = port, MatchPort = MatchPort, DataFolder = folder }));
    }

    public string Address { get; }
    public int MatchPort { get; }

    /// Ends when it answers.
    public Task Ready => starting ?? Task.CompletedTask;

    /// Raises what went wrong, a broken table for instance.
    public void Check()
    {
        if (starting is { IsFaulted: true })
            starting.GetAwaiter().GetResult();
    }

    public void Stop()
    {
        if (starting is { IsCompletedSuccessfully: true })
            starting.Result.Stop().Wait(TimeSpan.FromSeconds(3));
        card?.Dispose();
    }

    static (string, int) ReadCard(string path)
    {
        using var reader = new StreamReader(new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete));
        var parts = reader.ReadToEnd().Split(' ');
        return (parts[0], int.Parse(parts[1]));
    }

    static int FreePort(int usual)
    {
        try
        {
            return PortOf(usual);
        }
        catch (SocketException)
        {
            return PortOf(0);
        }
    }

    static int PortOf(int port)
    {
        using var listener = new TcpListener(IPAddress.Loopback, port);
        listener.Start();
        return ((IPEndPoint)listener.LocalEndpoint).Port;
    }
}
