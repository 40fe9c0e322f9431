using Quorvale;

// What the match has to do with its connection: it begins to listen, hears how slow it is, and goes home when it is gone.
public sealed partial class Game
{
    const float LongestSilence = 45;

    // Phones lose the focus for long, and want no units from the server meanwhile.
    public static bool isMobilePlatform;

    // Milliseconds to the server and back, as last measured.
    public float currentNetworkDelay;

    // Game time of the server's last command.
    float lastMessageRecieved;

    bool IsServerSilent => Time.Now - lastMessageRecieved > LongestSilence;

    // The server waits for "ready" before it says anything.
    void Listen()
    {
        lastMessageRecieved = Time.Now;
        if (SFSManager.sfs is not { } session)
            return;
        session.Command += OnExtensionResponse;
        session.Lag += OnPingPong;
        session.LoggedOut += OnRoomExit;
        session.WatchLag(2);
        Log.Debug("Send ready");
        SFSManager.Send("ready", new(0));
        SFSManager.Send(
            "settings",
            new Fields().Put("isOnlyUnitsOnScreenMode", !QuorvaleSettings.TrackOffScreenUnits()).Put("isAggregatingCommands", true)
        );
    }

    void StopListening()
    {
        if (SFSManager.sfs is not { } session)
            return;
        session.Command -= OnExtensionResponse;
        session.Lag -= OnPingPong;
        session.LoggedOut -= OnRoomExit;
    }

    public static bool isValidConnection(bool andHasRoom) =>
        SFSManager.instance?.IsConnected() == true && (!andHasRoom || SFSManager.gameRoom is { } room && room == SFSManager.sfs!.Room);

    static void LoseConnection()
    {
        Scene.Load(Scene.SCENE.Town); // which also closes what is left of the connection
        if (SFSManager.gameRoom == null)
            return; // the player has left this match for another
        if (SFSManager.sfs?.WasSentAway == true) // two games on one account would push each other out for ever
            ConnectToGameController.matchOutOfReach = match?.Key;
        Log.Warning("LOST CONNECTION");
        MessagePrompt.ShowMessage("The connection to the match was lost.");
    }

    void OnRoomExit()
    {
        if (!IsOver)
            BackToTown();
    }

    void OnPingPong(int ping)
    {
        currentNetworkDelay = ping;
        Hud.instance?.networkIssuesPanel?.SetPing(ping);
        PingDisplay.SetPing(ping);
        if (Hud.instance?.pingDisplayText is not { } text)
            return;
        text.Text = QuorvaleSettings.IsDevModeAccess() ? $"{ping}ms {packetRate:##.#}pps" : $"{ping}ms";
        text.Color =
            ping > 250 ? ConnectionDisplays.Bad
            : ping > 100 ? ConnectionDisplays.Fair
            : ConnectionDisplays.Good;
    }

    protected override void Focused(bool focused)
    {
        if (!isMobilePlatform || SFSManager.sfs == null)
            return;
        if (!focused)
            ForgetUnits();
        else if (Camera.Main is { } view)
            SendView(view.Owner.Position.AsVector2(), new(GetScreenWidthInGameCoordinates(), GetScreenHeightInGameCoordinates()));
    }

    protected override void Paused(bool paused) => Focused(!paused);

    // With an empty view the server sends no units until the camera reports the next.
    void ForgetUnits()
    {
        SendView(default, default);
        foreach (var unit in units.Values)
            if (unit.Exists())
                unit.Owner.Destroy();
        units.Clear();
    }

    // The server sends the units that are in it.
    static void SendView(Vector2 middle, Vector2 size) =>
        SFSManager.Send("c", new Fields().Put("x", middle.X).Put("y", middle.Y).Put("w", size.X).Put("h", size.Y));
}
