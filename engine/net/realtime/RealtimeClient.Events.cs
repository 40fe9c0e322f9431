namespace Engine;

/// <summary>What a session tells its listeners.</summary>
public sealed partial class RealtimeClient
{
    string lastWord = "";

    /// <summary>The server has ended the session on purpose, and said why.</summary>
    public bool WasSentAway => lastWord != "";
    float lagInterval = float.PositiveInfinity,
        lastPing = float.NegativeInfinity;

    /// <summary>The attempt to connect has ended: with what went wrong, or nothing.</summary>
    public event Action<string?>? Connection;

    /// <summary>With the reason.</summary>
    public event Action<string>? ConnectionLost;

    /// <summary>With the user's name.</summary>
    public event Action<string>? LoggedIn;

    /// <summary>With a code and a message.</summary>
    public event Action<int, string>? LoginError;

    public event Action? LoggedOut;
    public event Action<RealtimeRoom>? RoomJoined;
    public event Action<string>? RoomJoinError;

    /// <summary>A word of an administrator or a moderator.</summary>
    public event Action<string>? Message;

    /// <summary>A command of the game.</summary>
    public event Action<string, Fields>? Command;

    /// <summary>Milliseconds to the server and back.</summary>
    public event Action<int>? Lag;

    /// <summary>Measures the lag every so many seconds.</summary>
    public void WatchLag(float interval) => lagInterval = interval;

    /// <summary>Tells all that has arrived; to be called once a frame. An error ends only the event in which it happens.</summary>
    public void ProcessEvents(Action<Exception> report)
    {
        if (Room != null && Time.Real - lastPing >= lagInterval)
        {
            lastPing = Time.Real;
            Say(".ping", new Fields(1).Put("id", Milliseconds(Time.Ticks)));
        }
        for (int left = arrived.Count; left > 0 && !closing.IsCancellationRequested && arrived.TryDequeue(out var news); left--)
            try
            {
                if (news.Command.StartsWith('.'))
                    ProcessNews(news);
                else
                    Command?.Invoke(news.Command, news.Fields);
            }
            catch (FieldException error) when (news.Command.StartsWith('.'))
            {
                EndSession($"\"{news.Command}\": {error.Message}");
            }
            catch (Exception error)
            {
                report(error);
            }
    }

    void ProcessNews(in News news)
    {
        var fields = news.Fields;
        switch (news.Command)
        {
            case Connected:
                (IsConnecting, IsConnected) = (false, true);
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
                Lag?.Invoke(Milliseconds(news.Ticks) - fields.Int("id"));
                break;
            case ".message":
                Message?.Invoke(fields.Text("message") ?? "");
                break;
            case ".logout":
                LoggedOut?.Invoke();
                break;
            case ".end":
                lastWord = fields.Text("message") ?? "";
                break;
            case Lost:
                EndSession(WasSentAway ? lastWord : fields.Text("message")!);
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

    // The clock goes along as the ping's number, and comes back with the answer.
    static int Milliseconds(long ticks) => (int)(ticks / TimeSpan.TicksPerMillisecond);
}
