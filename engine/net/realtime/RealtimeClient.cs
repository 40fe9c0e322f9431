using System.Collections.Concurrent;
using System.Net.Sockets;
using System.Threading.Channels;

namespace Engine;

/// <summary>One session with a game server over TCP; <c>wire/format.md</c> tells what the two say to each other. The network runs beside the main thread: what arrives waits in a queue until <c>ProcessEvents</c> tells it.</summary>
public sealed partial class RealtimeClient
{
    const string Connected = ".connected",
        Lost = ".lost";

    readonly record struct News(string Command, Fields Fields, long Ticks);

    readonly ConcurrentQueue<News> arrived = [];
    readonly Channel<byte[]> outgoing = Channel.CreateUnbounded<byte[]>(new() { SingleReader = true });
    readonly CancellationTokenSource closing = new();

    public bool IsConnecting { get; private set; }
    public bool IsConnected { get; private set; }

    /// <summary>Absent before the server has let the player in, and after the session.</summary>
    public RealtimeRoom? Room { get; private set; }

    /// <summary>Returns at once; <c>Connection</c> tells how it went.</summary>
    public void Connect(string host, int port)
    {
        IsConnecting = true;
        _ = Run(host, port);
    }

    public void Login(string user, string password, string zone, Fields parameters) =>
        Say(".login", new Fields(4).Put("zone", zone).Put("user", user).Put("password", password).Put("parameters", parameters));

    public void Logout() => Say(".logout", new(0));

    /// <summary>A command of the game to the room. Without one there is nobody who could hear it.</summary>
    public void Send(string command, Fields fields)
    {
        if (Room != null)
            Say(command, fields);
    }

    /// <summary>Ends the session, or the attempt to begin one. No event comes after this.</summary>
    public void Close()
    {
        (IsConnecting, IsConnected, Room) = (false, false, null);
        closing.Cancel();
    }

    void Say(string command, Fields fields) => outgoing.Writer.TryWrite(Frame.Write(command, fields));

    void Tell(string command, Fields fields) => arrived.Enqueue(new(command, fields, Time.Ticks));

    async Task Run(string host, int port)
    {
        using var socket = new TcpClient { NoDelay = true };
        try
        {
            await socket.ConnectAsync(host, port, closing.Token).ConfigureAwait(false);
            Tell(Connected, new(0));
            _ = Write(socket.GetStream());
            await Read(new BufferedStream(socket.GetStream(), 64 << 10)).ConfigureAwait(false);
        }
        catch (Exception error)
        {
            Tell(Lost, new Fields(1).Put("message", error is EndOfStreamException ? "The server has closed it" : error.Message));
        }
        outgoing.Writer.TryComplete();
    }

    async Task Read(Stream stream)
    {
        byte[] head = new byte[Frame.HeadSize],
            content = new byte[4 << 10];
        while (true)
        {
            await stream.ReadExactlyAsync(head, closing.Token).ConfigureAwait(false);
            int length = Frame.ReadHead(head);
            if (length > content.Length)
                content = new byte[length];
            await stream.ReadExactlyAsync(content.AsMemory(0, length), closing.Token).ConfigureAwait(false);
            var (command, fields) = Frame.Read(content.AsSpan(0, length));
            Tell(command, fields);
        }
    }

    async Task Write(NetworkStream stream)
    {
        try
        {
            await foreach (byte[] frame in outgoing.Reader.ReadAllAsync(closing.Token).ConfigureAwait(false))
                await stream.WriteAsync(frame, closing.Token).ConfigureAwait(false);
        }
        catch (Exception error) when (error is IOException or ObjectDisposedException or OperationCanceledException)
        {
            // the reading side notices too, and tells
        }
    }
}
