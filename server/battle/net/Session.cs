/*
 * Serves one client's connection from login to disposal. Run starts Write as a background loop,
 * then reads frames itself: LogIn takes the first one and finds the match, and Listen passes later
 * ones to the room. Replies and the room's messages go through Send into a queue that Write alone
 * empties. Cancelling the token source stops the reading but not the writing, so Run can still
 * deliver queued frames before it disposes of the client.
 */
using System.Diagnostics;
using System.Net.Sockets;
using System.Threading.Channels;
using Engine;

namespace Quorvale.Server;

// One client's connection. Bad input ends this session and affects nothing else.
sealed class Session(TcpClient client)
{
    const string Zone = "Quorvale";
    /// <summary>
    /// In bytes: 16,384 for the content of one incoming frame, 4,194,304 for the frames waiting to
    /// go out.
    /// </summary>
    const int LongestOrder = 16 << 10,
        MostUnread = 4 << 20;

    // The rate limit for orders. It allows a burst, since a client that stalled sends several seconds' worth at once.
    const double OrdersPerSecond = 200,
        LargestBurst = 800;

    static readonly TimeSpan loginTimeout = TimeSpan.FromSeconds(10),
        closeTimeout = TimeSpan.FromSeconds(5);

    /// <summary>
    /// The channel itself has no bound, so Send never waits for a slow client. The bound is kept
    /// through the count in unread.
    /// </summary>
    readonly Channel<byte[]> outgoing = Channel.CreateUnbounded<byte[]>(new() { SingleReader = true });
    readonly NetworkStream stream = client.GetStream();
    readonly CancellationTokenSource gone = new();
    /// <summary>
    /// Bytes queued but not yet written. Send adds and Write subtracts, possibly on different
    /// threads, hence Interlocked.
    /// </summary>
    int unread;

    public string User { get; private set; } = "";

    // Steps of the match since the client's last word. One that runs measures its lag every few seconds.
    public int StepsOfSilence;

    public async Task Run(Func<string, MatchRoom?> find)
    {
        client.NoDelay = true;
        var writing = Write();
        MatchRoom? room = null;
        try
        {
            room = await LogIn(find);
            if (room != null)
                await Listen(room);
        }
        catch (Exception error) when (error is IOException or OperationCanceledException)
        {
            // A connection closed by the client arrives here too, since ReadExactlyAsync then
            // throws EndOfStreamException, an IOException. So do the login timeout and Close.
            Log.Debug($"{User} is gone: {error.Message}");
        }
        catch (Exception error)
        {
            End(error.Message);
        }
        room?.Leave(this);
        // Completing the queue lets Write finish once it is empty. A client that does not read
        // holds this up for five seconds at most, then Dispose breaks the pending write.
        outgoing.Writer.TryComplete();
        await Task.WhenAny(writing, Task.Delay(closeTimeout));
        client.Dispose();
    }

    public void Send(string command, Fields fields)
    {
        byte[] frame = Frame.Write(command, fields);
        if (Interlocked.Add(ref unread, frame.Length) > MostUnread)
            gone.Cancel();
        else
            outgoing.Writer.TryWrite(frame);
    }

    // Sends the reason to the client, then closes the session.
    public void End(string reason)
    {
        Log.Warning($"The session of {User} ends: {reason}");
        Send(".end", new Fields(1).Put("message", reason));
        // Must follow Send: cancelling first could let Run complete the queue before the reason is
        // in it.
        Close();
    }

    public void Close() => gone.Cancel();

    async Task<MatchRoom?> LogIn(Func<string, MatchRoom?> find)
    {
        using var timeout = CancellationTokenSource.CreateLinkedTokenSource(gone.Token);
        timeout.CancelAfter(loginTimeout);
        var (command, fields) = await Read(timeout.Token);
        if (command != ".login")
            throw new BrokenFrameException($"\"{command}\" before the login");
        User = fields.Text("user") ?? "";
        var room = find(fields.Object("parameters").Text("matchKey") ?? "");
        // The first match wins. A missing room is no login error: code stays 0, and the client
        // gets ".login" followed by ".roomError".
        var (code, message) =
            fields.Text("zone") != Zone ? (1, "There is no such zone")
            : room?.IsSimulated(User) == true ? (3, "Nobody plays for the computer")
            : (0, "");
        if (code != 0)
        {
            Send(".loginError", new Fields(2).Put("code", code).Put("message", message));
            return null;
        }
        Send(".login", new Fields(1).Put("user", User));
        if (room == null)
            Send(".roomError", new Fields(1).Put("message", "There is no such match, or it is over"));
        room?.Enter(this);
        return room;
    }

    async Task Listen(MatchRoom room)
    {
        var sinceLast = Stopwatch.StartNew();
        double allowed = LargestBurst;
        while (true)
        {
            var (command, fields) = await Read(gone.Token);
            StepsOfSilence = 0;
            // Refills for the time passed, caps at 800, then pays for this order. After 800 orders
            // at once nothing is left, and the next one fails unless 5 ms have earned it. A
            // second's pause earns 200.
            allowed = Math.Min(LargestBurst, allowed + sinceLast.Elapsed.TotalSeconds * OrdersPerSecond) - 1;
            sinceLast.Restart();
            if (allowed < 0)
                throw new BrokenFrameException("too many commands");
            if (command == ".ping")
                Send(".pong", new Fields(1).Put("id", fields.Int("id")));
            else if (command == ".logout")
            {
                Send(".logout", new());
                return;
            }
            else
                room.Take(this, command, fields);
        }
    }

    async Task<(string Command, Fields Fields)> Read(CancellationToken cancellation)
    {
        byte[] head = new byte[Frame.HeadSize];
        await stream.ReadExactlyAsync(head, cancellation);
        int length = Frame.ReadHead(head);
        // Checked before the buffer is allocated, so a client can't claim a huge length and make
        // the server reserve it.
        if (length > LongestOrder)
            throw new BrokenFrameException($"a length of {length}");
        byte[] content = new byte[length];
        await stream.ReadExactlyAsync(content, cancellation);
        return Frame.Read(content);
    }

    async Task Write()
    {
        try
        {
            await foreach (byte[] frame in outgoing.Reader.ReadAllAsync())
            {
                await stream.WriteAsync(frame);
                // Subtracted only after the write completes, so a frame that is stuck in the
                // stream still counts.
                Interlocked.Add(ref unread, -frame.Length);
            }
        }
        catch (Exception error) when (error is IOException or ObjectDisposedException)
        {
            // the read loop sees the same error and ends the session
        }
    }
}
