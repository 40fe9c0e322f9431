namespace Engine;

/// <summary>The events of a session.</summary>
public sealed partial class RealtimeClient
{
    // How long a frame may be busy with messages, in ticks.
    const long LongestRound = TimeSpan.TicksPerSecond / 10;

    string endReason = "";

    /// <summary>Whether the server ended the session on purpose and gave a reason.</summary>
    public bool WasSentAway => endReason != "";

    /// <summary>Raised when the attempt to connect ends, with the error message or null on success.</summary>
    public event Action<string?>? Connection;

    /// <summary>Raised with the reason when an established connection ends.</summary>
    public event Action<string>? ConnectionLost;

    /// <summary>Raised with the user's name after a successful login.</summary>
    public event Action<string>? LoggedIn;

    /// <summary>Raised with a code and a message when the login fails.</summary>
    public event Action<int, string>? LoginError;

    public event Action? LoggedOut;
    public event Action<RealtimeRoom>? RoomJoined;
    public event Action<string>? RoomJoinError;

    /// <summary>Raised for a message from an administrator or a moderator.</summary>
    public event Action<string>? Message;

    /// <summary>Raised for each game command from the server.</summary>
    public event Action<string, Fields>? Command;

    /// <summary>Messages that have come and not been shown.</summary>
    public int Waiting => arrived.Count;

    /// <summary>Raises the events for the received messages; call it once a frame. Handlers' exceptions go to <c>report</c>.</summary>
    /// <remarks>If there are so many that the picture would stand still, the rest waits for the next frame.</remarks>
    public void ProcessEvents(Action<Exception> report)
    {
        long end = Time.Ticks + LongestRound;
        for (int left = arrived.Count; left > 0 && !closing.IsCancellationRequested && arrived.TryDequeue(out var received); left--)
        {
            Interlocked.Add(ref waiting, -received.Bytes);
            try
            {
                if (received.Command.StartsWith('.'))
                    ProcessSessionMessage(received);
                else
                    Command?.Invoke(received.Command, received.Fields);
            }
            catch (FieldException error) when (received.Command.StartsWith('.'))
            {
                EndSession($"\"{received.Command}\": {error.Message}");
            }
            catch (Exception error)
            {
                report(error);
            }
            if (Time.Ticks > end)
                break;
        }
        if (Room != null && lagInterval > 0)
            MeasureLag();
    }

    void ProcessSessionMessage(in Received received)
    {
        var fields = received.Fields;
        switch (received.Command)
        {
            case Connected:
                IsConnecting = false;
                IsConnected = true;
                Connection?.Invoke(null);
                break;
            case ".login":
                LoggedIn?.Invoke(fields.Text("user") ?? "");
                break;
            case ".loginError":
                LoginError?.Invoke(fields.Int("code"), fields.Text("message") ?? "");
                break;
            case ".room":
                Room = new(fields.Text("room") ?? "", fields.Int("player"));
                RoomJoined?.Invoke(Room);
                break;
            case ".roomError":
                RoomJoinError?.Invoke(fields.Text("message") ?? "");
                break;
            case ".pong":
                TakePong(fields.Int("id"), received.Ticks);
                break;
            case ".message":
                Message?.Invoke(fields.Text("message") ?? "");
                break;
            case ".logout":
                LoggedOut?.Invoke();
                break;
            case ".end":
                endReason = fields.Text("message") ?? "";
                break;
            case Lost:
                EndSession(WasSentAway ? endReason : fields.Text("message")!);
                break;
        }
    }

    void EndSession(string reason)
    {
        bool wasConnected = IsConnected;
        Close();
        if (wasConnected)
            ConnectionLost?.Invoke(reason);
        else
            Connection?.Invoke(reason);
    }
}
