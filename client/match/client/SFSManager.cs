// The connection to the game server. It survives scene changes and is closed in the town.
public sealed class SFSManager : SingleComponent<SFSManager>
{
    const string ZONE_NAME = "Quorvale",
        Loopback = "127.0.0.1";

    // Where a game server listens unless the match names another port.
    public const int SERVER_PORT = 9933;

    // Recreated for each connection; null before the first.
    public static RealtimeClient? sfs;

    // The match that the client is in.
    public static RealtimeRoom? gameRoom;

    // Game time.
    public static float lastTimeStartedConnecting = float.NegativeInfinity;

    public string ServerIp = Loopback;
    public int ServerPort = SERVER_PORT;

    // Connects to localhost instead of the match's server.
    public bool isLocalDevelopment;

    // The player's profile key.
    public string UserName = "";

    // Every message to the game server goes through here.
    public static void Send(string command, Fields data) => sfs?.Send(command, data);

    public static void BeginConnectingToMatch(Match match)
    {
        Game.match = match;
        lastTimeStartedConnecting = Time.Now;
    }

    public static bool IsTryingToConnect() =>
        Scenes.Current != "Game" && (sfs is { IsConnecting: true } || Time.Now - lastTimeStartedConnecting < 2.5f);

    public bool IsConnected() => sfs is { IsConnected: true };

    public void ConnectToGameServer()
    {
        Reset();
        sfs = new();
        sfs.Connection += OnConnection;
        sfs.ConnectionLost += OnConnectionLost;
        sfs.LoggedIn += OnLogin;
        sfs.LoginError += OnLoginError;
        sfs.LoggedOut += OnLogout;
        sfs.RoomJoined += OnRoomJoin;
        sfs.RoomJoinError += OnRoomJoinError;
        sfs.Message += AdminMessage;
        sfs.Connect(isLocalDevelopment ? Loopback : ServerIp, ServerPort);
    }

    // For what helps only to find a fault.
    public static void Trace(string text) => Log.Debug(text);

    public static void Disconnect()
    {
        Trace("Attempt disconnect");
        if (sfs is not { IsConnected: true })
            return;
        Log.Info("Disconnect");
        sfs.Close();
    }

    public static void Logout() => sfs?.Logout();

    // Drops the connection, or the attempt to make one.
    public static void Reset()
    {
        sfs?.Close();
        sfs = null;
    }

    protected override void Created()
    {
        if (!TryRegister())
        {
            Owner.DestroyNow();
            return;
        }
        Owner.KeepOverScenes();
    }

    protected override void Step() => sfs?.ProcessEvents(OnErrorMessage);

    protected override void SceneLoaded(string scene)
    {
        if (scene == "Town")
            Disconnect();
    }

    protected override void Quitting() => Disconnect();

    protected override void Destroyed()
    {
        if (!IsRegistered)
            return;
        Reset();
    }

    void OnConnection(string? problem)
    {
        Log.Info(problem == null ? "Successfully Connected" : $"Connection Failed: {problem}");
        Tracker.Track(problem == null ? Event.game_room_connected : Event.game_room_connected_error);
        if (problem != null)
            return;
        var parameters = new Fields(1);
        if (Game.match != null)
            parameters.Put("matchKey", Game.match.Key);
        sfs!.Login(UserName, "", ZONE_NAME, parameters);
    }

    // The server also closes it after a match. A running one warns by itself.
    static void OnConnectionLost(string reason) => Log.Info($"Connection Lost: {reason}");

    static void OnLogin(string user)
    {
        Log.Info($"Login Success: {user}");
        Tracker.Track(Event.game_room_login);
    }

    static void OnLoginError(int code, string message)
    {
        Log.Warning($"Login Failed ({code}): {message}");
        Tracker.Track(Event.game_room_login_error);
    }

    static void OnLogout() => Log.Info("Logout");

    static void OnRoomJoin(RealtimeRoom room)
    {
        Log.Info($"Joined room {room.Name}");
        Tracker.Track(Event.game_joined_room);
    }

    static void OnRoomJoinError(string message)
    {
        Log.Warning($"Error joining room: {message}");
        Tracker.Track(Event.game_joined_room_error);
    }

    static void OnErrorMessage(Exception error) => Log.ErrorOnce($"Catching sfs exceptions: {error}");

    static void AdminMessage(string message) => Log.Info($"Admin message: {message}");
}
