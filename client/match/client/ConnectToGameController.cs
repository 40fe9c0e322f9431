// The only entry into a match. Connects to the game server while the match scene loads behind the loading bar.
sealed class ConnectToGameController : SingleComponent<ConnectToGameController>
{
    const float ConnectTimeout = 20,
        MinimumWait = 4,
        SecondsToJoinAgain = 1,
        SecondsOutOfReach = 30;

    // The status of a server that failed or could not be reached.
    public const int ServerError = 500;

    // Key of the last match that the user tried to enter as a player, not as a spectator.
    static string? lastMatchLoadedKey;

    // Whether that match started.
    public static bool loadedToGameScene;

    // Whether that outcome has been handled, by a message if it did not start.
    static bool hasDealtWithPreviousMatchProblemStates;

    // Key of a match that could not be joined or that kicked the player, so that the client does not try to rejoin it forever.
    static string? matchOutOfReach;

    // Real time until which the client keeps away from that match.
    static float outOfReachUntil;

    public required LoadoutPreGameDisplay teamALoadoutDisplay,
        teamBLoadoutDisplay;
    public required ProgressBar loadingBar;

    bool hasJoinedRoom;
    bool hasWaitedMinimumTime;
    SceneLoad? load;

    public static void ConnectToGame(Match match)
    {
        SFSManager.gameRoom = null;
        Log.Info("Connect to game");
        if (SFSManager.instance?.IsConnected() != true)
            StartConnecting(match);
        Tracker.Track(Game.match?.IsMultiplayer == true ? Event.game_start_multiplayer : Event.game_start_singleplayer);
        Tracker.Track(Event.game_start);
    }

    // For a match that the player has waited for, in the town or while watching another one.
    public static void AnnounceFoundMatch()
    {
        if (Scenes.Current == "Game")
            LastingMessage.Show("Match found! Connecting...", MinimumWait); // the loading screen comes at once
        else
        {
            SoundManager.PlaySoundInterface("MatchFound", mixerGroup: SoundManager.MIXER_GROUP.UI);
            LoadingMatchOverlay.Show();
        }
    }

    // For a match that this client has just started: `State` may have found it first and be connecting to it already.
    public static void EnterStarted(Match match)
    {
        if (!IsConnecting() || Game.match?.Key != match.Key)
            ConnectToGame(match);
    }

    // Only the message of a refusal is written for players.
    public static void TellWhyNotStarted(int status, string message) =>
        MessagePrompt.ShowMessage(status < ServerError ? message : "Was unable to start match. Please try again soon.");

    static void StartConnecting(Match match)
    {
        Game.instance?.Enabled = false; // otherwise it would treat the end of its match as a lost connection
        LoginConnectingOverlay.SkipWelcomeScreen();
        Scene.Load(Scene.SCENE.ConnectToGame);
        SFSManager.BeginConnectingToMatch(match);
        SoundManager.PlaySoundInterface("match-loading-ping", mixerGroup: SoundManager.MIXER_GROUP.UI);
        ConnectToGameMusic.Create().Spawn();
    }

    public static bool IsConnecting() => SFSManager.IsTryingToConnect();

    // For good, unless it may only have been a bad moment.
    public static void KeepAwayFrom(Match? match, float seconds = float.PositiveInfinity) =>
        (matchOutOfReach, outOfReachUntil) = (match?.Key, Time.Real + seconds);

    public static bool IsOutOfReach(Match? match) => match?.Key == matchOutOfReach && Time.Real < outOfReachUntil;

    // Shows a message, once, if the last match never started.
    public static void DealWithPreviousMatchProblemStates()
    {
        if (hasDealtWithPreviousMatchProblemStates || lastMatchLoadedKey == null)
            return;
        if (!loadedToGameScene)
            MessagePrompt.ShowMessage("Was unable to start match. Please try again soon.");
        hasDealtWithPreviousMatchProblemStates = true;
    }

    // For developers.
    public static string GetMatchFinishState(Match? match) =>
        match == null ? "Match is null" : $"(Dev mode message) Previous match ended because of {match.MatchEndReason}";

    protected override void Created()
    {
        if (!TryRegister())
            Owner.DestroyNow();
    }

    protected override void FirstStep()
    {
        After(ConnectTimeout, FailedToConnectTimeOut);
        After(MinimumWait, HasWaitedMinimumTime);
        Log.Info("Connect to the match");
        if (Game.match is { GameServerIP.Length: > 0 } match && State.profile.t is { Key: { } player })
            Connect(match, player);
        else
            Scenes.Load("Town");
    }

    void Connect(Match match, string player)
    {
        Log.Info($"Connect to: ({match.GameServerIP}, {match.GameServerHostname}) as user {player}");
        var session = SFSManager.instance!;
        bool usesHostname = !string.IsNullOrEmpty(match.GameServerHostname) && !ApiEndpointMenu.GetIsInCustomMode();
        session.ServerIp = usesHostname ? match.GameServerHostname! : match.GameServerIP!;
        session.ServerPort = match.GameServerPort ?? SFSManager.SERVER_PORT;
        session.UserName = player;
        Join();

        Game.userProfiles.Clear();
        Game.legendProfiles.Clear();
        Game.legendPrefabsFromKey.Clear();
        teamALoadoutDisplay.Load(match, match.TeamALoadout, 0);
        teamBLoadoutDisplay.Load(match, match.TeamBLoadout, 1);
        Run(LoadScene());
        if (Plays(match.TeamAUsers) || Plays(match.TeamBUsers))
        {
            lastMatchLoadedKey = match.Key;
            hasDealtWithPreviousMatchProblemStates = false;
            loadedToGameScene = false;
        }

        bool Plays(List<Profile>? team) => team?.Exists(user => user.Key == player) == true;
    }

    void Join()
    {
        SFSManager.instance!.ConnectToGameServer();
        SFSManager.sfs!.RoomJoined += OnRoomJoin;
        SFSManager.sfs.RoomJoinError += OnRoomJoinError;
        SFSManager.sfs.ConnectionLost += JoinAgain;
    }

    // The server closes the connection of a client that stands still before it has logged in.
    void JoinAgain(string reason)
    {
        if (!hasJoinedRoom)
            After(SecondsToJoinAgain, Join);
    }

    IEnumerable<Wait> LoadScene()
    {
        yield return Wait.EndOfFrame; // let the loading screen request its own pictures first
        load = Scenes.LoadInBackground("Game");
        load.MayActivate = false;
        load.Priority = 10;
        BackgroundMusicHandler.Prepare();
        yield return Wait.Until(() => hasJoinedRoom && hasWaitedMinimumTime);
        Cancel(FailedToConnectTimeOut); // now only a slow machine can keep the player waiting
        load.MayActivate = true;
        Scene.TrackSceneChangeAnalytics(Scene.SCENE.Game);
    }

    void OnRoomJoin(RealtimeRoom room)
    {
        hasJoinedRoom = true;
        SFSManager.gameRoom = room;
    }

    static void OnRoomJoinError(string message)
    {
        KeepAwayFrom(Game.match);
        Scene.Load(Scene.SCENE.Town);
        MessagePrompt.ShowMessage("Unable to join match");
    }

    void HasWaitedMinimumTime() => hasWaitedMinimumTime = true;

    void FailedToConnectTimeOut()
    {
        Cancel(Join);
        SFSManager.Reset(); // a late login would block joining the next match
        KeepAwayFrom(Game.match, SecondsOutOfReach); // its server may have hung only for a while
        Scene.Load(Scene.SCENE.Town);
        if (Game.match?.Key != lastMatchLoadedKey)
            MessagePrompt.ShowMessage("Unable to spectate match."); // players are told when the town is ready
        Tracker.Track(Event.game_connect_timeout);
    }

    protected override void Step()
    {
        State.Update(); // keeps polling, or the server would take who is going to watch a match out of the queue
        Time.Scale = 1;
        // on a fast machine the bar still fills over the whole minimum wait
        loadingBar.Share = MathF.Min(load?.Progress ?? 0, Time.SinceSceneLoad / MinimumWait);
    }

    protected override void Destroyed()
    {
        if (!IsRegistered)
            return;
        loadingBar.Share = 1; // the bar stays visible until the match starts
        if (SFSManager.sfs is not { } session)
            return;
        session.RoomJoined -= OnRoomJoin;
        session.RoomJoinError -= OnRoomJoinError;
        session.ConnectionLost -= JoinAgain;
    }
}
