using System.Collections.Concurrent;
using System.Net.Sockets;
using System.Threading.Channels;

namespace Engine;

/// <summary>A TCP session with a game server; <c>wire/format.md</c> describes the protocol.</summary>
/// <remarks>The socket runs in the background. Received messages are queued until <c>ProcessEvents</c> is called.</remarks>
public sealed partial class RealtimeClient
{
    const string Connected = ".connected",
        Lost = ".lost";

    // Bytes that may wait for the game. A match says that much in five minutes, so a game that stood still for a while catches up.
    const int MostWaiting = 8 << 20;

    readonly record struct Received(string Command, Fields Fields, long Ticks, int Bytes);

    readonly ConcurrentQueue<Received> arrived = [];
    readonly Channel<byte[]> outgoing = Channel.CreateUnbounded<byte[]>(new() { SingleReader = true });
    readonly CancellationTokenSource closing = new();
    int waiting;

    public bool IsConnecting { get; private set; }
    public bool IsConnected { get; private set; }

    /// <summary>Null before the player has joined a room and after the session.</summary>
    public RealtimeRoom? Room { get; private set; }

    /// <summary>Starts connecting; the <c>Connection</c> event reports the result.</summary>
    public void Connect(string host, int port)
    {
        IsConnecting = true;
        _ = Run(host, port);
    }

    public void Login(string user, string password, string zone, Fields parameters) =>
        SendFrame(".login", new Fields(4).Put("zone", zone).Put("user", user).Put("password", password).Put("parameters", parameters));

    public void Logout() => SendFrame(".logout", new(0));

    /// <summary>Sends a game command. It is dropped if the client is not in a room.</summary>
    public void Send(string command, Fields fields)
    {
        if (Room != null)
            SendFrame(command, fields);
    }

    /// <summary>Ends the session, or the attempt to begin one. No event comes after this.</summary>
    public void Close()
    {
        IsConnecting = false;
        IsConnected = false;
        Room = null;
        closing.Cancel();
    }

    // What waits to be sent.
    internal ChannelReader<byte[]> Sent => outgoing.Reader;

    void SendFrame(string command, Fields fields) => outgoing.Writer.TryWrite(Frame.Write(command, fields));

    // What the server has said.
    internal void Enqueue(string command, Fields fields, int bytes = 0)
    {
        if (Interlocked.Add(ref waiting, bytes) > MostWaiting)
        {
            arrived.Clear();
            waiting = 0;
            throw new BrokenFrameException("it comes faster than the game can follow");
        }
        arrived.Enqueue(new(command, fields, Time.Ticks, bytes));
    }

    async Task Run(string host, int port)
    {
        using var socket = new TcpClient { NoDelay = true };
        try
        {
            await socket.ConnectAsync(host, port, closing.Token).ConfigureAwait(false);
            Enqueue(Connected, new(0));
            _ = Write(socket.GetStream());
            await Read(new BufferedStream(socket.GetStream(), 64 << 10)).ConfigureAwait(false);
        }
        catch (Exception error)
        {
            Enqueue(Lost, new Fields(1).Put("message", error is EndOfStreamException ? "The server has closed it" : error.Message));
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
            Enqueue(command, fields, length);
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
            // the read loop fails too and reports the loss
        }
    }
}
