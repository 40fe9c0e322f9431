namespace Engine;

/// What a session tells its listeners.
public sealed partial class RealtimeClient
{
    string lastWord = "";

    /// The server has ended the session on purpose, and said why.
    public bool WasSentAway => lastWord != "";
    float lagInterval = float.PositiveInfinity,
        lastPing = float.NegativeInfinity;

    /// The attempt to connect has ended: with what went wrong, or nothing.
    public event Action<string?>? Connection;

    /// With the reason.
    public event Action<string>? ConnectionLost;

    /// With the user's name.
    public event Action<string>? LoggedIn;

    /// With a code and a message.
    public event Action<int, string>? LoginError;

    public event Action? LoggedOut;
    public event Action<RealtimeRoom>? RoomJoined;
    public event Action<string>? RoomJoinError;

    /// A word of an administrator or a moderator.
    public event Action<string>? Message;

    /// A command of the game.
    public event Action<string, Fields>? Command;

    /// Milliseconds to the server and back.
    public event Action<int>? Lag;

    /// Measures the lag every so many seconds.
    public void WatchLag(float interval) => lagInterval = interval;

    /// Tells all that has arrived; to be called once a frame. An error ends only the event in which it happens.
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

    /// The clock goes along as the ping's number, and comes back with the answer.
    static int Milliseconds(long ticks) => (int)(ticks / TimeSpan.TicksPerMillisecond);
}
