/*
 * Opens a TCP connection to a match server on this machine and exchanges frames with it, blocking
 * while it reads. Send turns a command and its fields into bytes, or sends raw bytes as they are.
 * Next reads one frame, and its overload and IsClosed call it in a loop, so the frames they pass
 * over are gone for later calls.
 */
using System.Diagnostics;
using System.Net.Sockets;

namespace Tests;

// A minimal client of the match server that sends and reads single frames.
sealed class MatchClient : IDisposable
{
    readonly TcpClient client;
    readonly NetworkStream stream;

    public MatchClient(int port)
    {
        client = new TcpClient("127.0.0.1", port);
        stream = client.GetStream();
        // A read that waits longer throws an IOException, which Next(command) and IsClosed rely on
        // to come to an end.
        stream.ReadTimeout = (int)Waiting.Deadline.TotalMilliseconds;
    }

    public void LogIn(string user, string? matchKey)
    {
        var parameters = new Fields().Put("matchKey", matchKey);
        Send(".login", new Fields().Put("zone", "Quorvale").Put("user", user).Put("password", "").Put("parameters", parameters));
    }

    public void Send(string command, Fields fields) => Send(Frame.Write(command, fields));

    public void Send(byte[] bytes) => stream.Write(bytes);

    public (string Command, Fields Fields) Next()
    {
        // The head tells how long the content is. ReadExactly is needed because TCP may deliver a
        // frame in pieces.
        byte[] head = new byte[Frame.HeadSize];
        stream.ReadExactly(head);
        byte[] content = new byte[Frame.ReadHead(head)];
        stream.ReadExactly(content);
        return Frame.Read(content);
    }

    // Skips all frames before that command.
    public Fields Next(string command)
    {
        var skipped = new HashSet<string>();
        string reason = $"within {Waiting.Deadline.TotalSeconds} s";
        try
        {
            for (var watch = Stopwatch.StartNew(); watch.Elapsed < Waiting.Deadline; )
            {
                var (name, fields) = Next();
                if (name == command)
                    return fields;
                skipped.Add(name);
            }
        }
        catch (IOException error)
        {
            // A closed connection ends here too, since EndOfStreamException is an IOException.
            reason = $"before this: {error.Message}";
        }
        throw new TimeoutException($"No \"{command}\" came {reason}. Heard: {string.Join(", ", skipped)}");
    }

    public bool IsClosed()
    {
        try
        {
            while (true)
                Next();
        }
        catch (EndOfStreamException)
        {
            return true;
        }
        catch (IOException error)
        {
            // A reset counts as closed. A read that merely timed out has another error code and
            // gives false.
            return error.InnerException is SocketException { SocketErrorCode: SocketError.ConnectionReset };
        }
    }

    public void Dispose() => client.Dispose();
}
