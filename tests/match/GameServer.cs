/*
 * Accepts clients on a free local port and reads their frames in the background, while the test
 * thread inspects the queue of what was heard and sends commands of its own. Each new connection
 * replaces the one that is written to, so a client that reconnects is served without further
 * setup. Sending and dropping need a client that has connected already.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;

namespace Tests;

// A fake game server: it records what it receives and sends what the test tells it to.
sealed class GameServer : IDisposable
{
    readonly TcpListener listener = new(IPAddress.Loopback, 0);
    volatile TcpClient? client;

    public GameServer()
    {
        listener.Start();
        // Not awaited, so the constructor returns while clients are still being accepted.
        _ = Serve();
    }

    public int Port => ((IPEndPoint)listener.LocalEndpoint).Port;

    // What it answers to a login.
    public (string Command, Fields Fields)[] Welcome { get; set; } =
    [(".login", new Fields().Put("user", "me")), (".room", new Fields().Put("room", "match").Put("player", 1))];

    public ConcurrentQueue<(string Command, Fields Fields)> Heard { get; } = [];

    public int Logins { get; private set; }

    public void Say(string command, Fields fields) => Say(Frame.Write(command, fields));

    public void Say(byte[] bytes) => client!.GetStream().Write(bytes);

    /// <summary>
    /// Closes the connection but not the listener, so the client may come back.
    /// </summary>
    public void Drop() => client!.Dispose();

    public void Dispose()
    {
        listener.Dispose();
        client?.Dispose();
    }

    async Task Serve()
    {
        try
        {
            while (true)
                _ = Listen(await listener.AcceptTcpClientAsync());
        }
        catch (Exception error) when (error is SocketException or ObjectDisposedException) { }
    }

    async Task Listen(TcpClient newcomer)
    {
        client = newcomer;
        try
        {
            byte[] head = new byte[Frame.HeadSize];
            while (true)
            {
                // A closed connection makes this read throw, and that is how the loop ends.
                await newcomer.GetStream().ReadExactlyAsync(head);
                byte[] content = new byte[Frame.ReadHead(head)];
                await newcomer.GetStream().ReadExactlyAsync(content);
                Answer(Frame.Read(content));
            }
        }
        catch (Exception error) when (error is IOException or ObjectDisposedException or InvalidOperationException) { }
    }

    void Answer((string Command, Fields Fields) heard)
    {
        Heard.Enqueue(heard);
        // The fields go back unchanged, so the client can tell by the id which ping is answered.
        if (heard.Command == ".ping")
            Say(".pong", heard.Fields);
        if (heard.Command != ".login")
            return;
        Logins++;
        foreach (var (command, fields) in Welcome)
            Say(command, fields);
    }
}
