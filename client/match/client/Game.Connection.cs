// The match's side of the connection: subscribes to commands, shows the ping, and returns to the town when the connection is lost.
public sealed partial class Game
{
    const float SilenceTimeout = 45;

    // Milliseconds above which the ping is shown as fair, and as bad.
    const int FairPing = 100,
        BadPing = 250;

    // Phones can stay unfocused for a long time and need no unit updates meanwhile.
    public static bool isMobilePlatform;

    // The last measured round trip, in milliseconds.
    public float currentNetworkDelay;

    // Game time of the server's last command.
    float lastMessageRecieved;

    bool IsServerSilent => Time.Now - lastMessageRecieved > SilenceTimeout;

    // The server sends nothing until it receives "ready".
    void Listen()
    {
        lastMessageRecieved = Time.Now;
        if (SFSManager.sfs is not { } session)
            return;
        session.Command += OnExtensionResponse;
        session.Lag += OnPingPong;
        session.LoggedOut += OnRoomExit;
        session.WatchLag(2);
        SFSManager.Trace("Send ready");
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
        Scene.Load(Scene.SCENE.Town); // this also closes the connection
        if (SFSManager.gameRoom == null)
            return; // the player has left this match for another
        if (SFSManager.sfs?.WasSentAway == true) // two clients on one account would otherwise keep kicking each other
            ConnectToGameController.KeepAwayFrom(match);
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
            ping > BadPing ? ConnectionDisplays.Bad
            : ping > FairPing ? ConnectionDisplays.Fair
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

    // After an empty view the server sends no units until the camera reports a new one.
    void ForgetUnits()
    {
        SendView(default, default);
        foreach (var unit in units.Values)
            if (unit.Exists())
                unit.Owner.Destroy();
        units.Clear();
    }

    // The server sends only the units inside this view.
    static void SendView(Vector2 middle, Vector2 size) =>
        SFSManager.Send("c", new Fields().Put("x", middle.X).Put("y", middle.Y).Put("w", size.X).Put("h", size.Y));
}
