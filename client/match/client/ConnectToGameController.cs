using Quorvale;
using Quorvale.Analytics;
using Quorvale.Api.Model;

// The only way into a match. In its scene it connects to the game server, while the match gets ready behind the loading bar.
sealed class ConnectToGameController : Component
{
    const float LongestWait = 20,
        ShortestWait = 4;

    public static ConnectToGameController? instance;

    // The match that the player was last on the way into, not as a spectator.
    static string? lastMatchLoadedKey;

    // That match has begun.
    public static bool loadedToGameScene;

    // The player knows whether it has.
    static bool hasDealtWithPreviousMatchProblemStates;

    // Nobody let the player in, or the server has sent the player away. The town would else send the player there again and again.
    public static string? matchOutOfReach;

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
            SetOut(match);
        Tracker.Track(Game.match?.IsMultiplayer == true ? Event.game_start_multiplayer : Event.game_start_singleplayer);
        Tracker.Track(Event.game_start);
    }

    static void SetOut(Match match)
    {
        Game.instance?.Enabled = false; // or it would take the end of its match for a lost connection
        Scene.Load(Scene.SCENE.ConnectToGame);
        SFSManager.BeginConnectingToMatch(match);
        SoundManager.PlaySoundInterface("match-loading-ping", 128, SoundManager.MIXER_GROUP.UI, 1, false);
        ConnectToGameMusic.Create().Spawn();
    }

    public static bool IsConnecting() => SFSManager.IsTryingToConnect();

    // Tells once that the last match never began.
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

    protected override void FirstStep()
    {
        if (instance.Exists())
        {
            Owner.DestroyNow();
            return;
        }
        instance = this;
        After(LongestWait, FailedToConnectTimeOut);
        After(ShortestWait, HasWaitedMinimumTime);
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
        bool goesByName = !string.IsNullOrEmpty(match.GameServerHostname) && !ApiEndpointMenu.GetIsInCustomMode();
        session.ServerIp = goesByName ? match.GameServerHostname! : match.GameServerIP!;
        session.UserName = player;
        session.ConnectToGameServer();
        SFSManager.sfs!.RoomJoined += OnRoomJoin;
        SFSManager.sfs.RoomJoinError += OnRoomJoinError;

        Game.userProfiles.Clear();
        Game.legendProfiles.Clear();
        Game.legendPrefabsFromKey.Clear();
        teamALoadoutDisplay.Load(match, match.TeamALoadout, 0);
        teamBLoadoutDisplay.Load(match, match.TeamBLoadout, 1);
        Run(LoadScene());
        if (Plays(match.TeamAUsers) || Plays(match.TeamBUsers))
            (lastMatchLoadedKey, hasDealtWithPreviousMatchProblemStates, loadedToGameScene) = (match.Key, false, false);

        bool Plays(List<Profile>? team) => team?.Exists(user => user.Key == player) == true;
    }

    IEnumerable<Wait> LoadScene()
    {
        yield return Wait.EndOfFrame; // the loading screen's own pictures go first
        load = Scenes.LoadInBackground("Game");
        (load.MayActivate, load.Priority) = (false, 10);
        yield return Wait.Until(() => hasJoinedRoom && hasWaitedMinimumTime);
        Cancel(FailedToConnectTimeOut); // now only a slow machine can keep the player waiting
        load.MayActivate = true;
        Scene.TrackSceneChangeAnalytics(Scene.SCENE.Game);
    }

    void OnRoomJoin(RealtimeRoom room) => (hasJoinedRoom, SFSManager.gameRoom) = (true, room);

    static void OnRoomJoinError(string message)
    {
        GiveUp();
        MessagePrompt.ShowMessage("Unable to join match");
    }

    void HasWaitedMinimumTime() => hasWaitedMinimumTime = true;

    static void FailedToConnectTimeOut()
    {
        SFSManager.Reset(); // a late login would keep the player from the next match
        GiveUp();
        Tracker.Track(Event.game_connect_timeout);
    }

    static void GiveUp()
    {
        matchOutOfReach = Game.match?.Key;
        Scene.Load(Scene.SCENE.Town);
    }

    protected override void Step()
    {
        Time.Scale = 1;
        // however quick the machine, the bar takes the time that the player has to wait
        loadingBar.Share = MathF.Min(load?.Progress ?? 0, Time.SinceSceneLoad / ShortestWait);
    }

    protected override void Destroyed()
    {
        if (instance != this)
            return;
        instance = null;
        loadingBar.Share = 1; // it stays over the match until that begins
        if (SFSManager.sfs is not { } session)
            return;
        session.RoomJoined -= OnRoomJoin;
        session.RoomJoinError -= OnRoomJoinError;
    }
}
