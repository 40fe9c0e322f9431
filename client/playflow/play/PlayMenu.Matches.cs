// Joins a queue or starts a match.
sealed partial class PlayMenu
{
    const string FirstTutorial = "goblinTutorial1";

    public void Play()
    {
        isWaitingForMatchResponse = true;
        if (Party.PlaysNextMatch())
            Begin();
        else
            selectChampionScreen.SendEdits(then: Begin);
    }

    void Begin()
    {
        switch (gameMode)
        {
            case GAME_MODES.QUICK_PLAY or GAME_MODES.SELECT_LOADOUT:
                MatchMakingApi.JoinMatchMakingQueue(Joined, CouldNotJoin);
                break;
            case GAME_MODES.QUICK_PLAY_DUO:
                MatchMakingApi.JoinMatchMakingQueueDuo(Joined, CouldNotJoin);
                break;
            case GAME_MODES.COOP_PLAY:
                MatchMakingApi.JoinMatchMakingQueueCoop(Joined, CouldNotJoin);
                break;
            case GAME_MODES.CASUAL:
                MatchMakingApi.JoinMatchMakingQueueSolo(Joined, CouldNotJoin);
                break;
            case GAME_MODES.PRACTICE:
                CreateSingleplayer();
                break;
            case GAME_MODES.LEVEL:
                CreateLevelMatch();
                break;
            case GAME_MODES.LOBBY:
                CloseMenu();
                break;
        }
    }

    // `State` polls for the match and connects to it.
    void Joined(SuccessResponse? answer)
    {
        State.matchMakingStatus.Update(true);
        State.currentMatch.Update(true);
        Tracker.Track(Event.matchmaking_start);
        isWaitingForMatchResponse = false;
        isInPartyMode = false; // the party may have lost somebody just now, and the search goes on
        TownController.instance?.CloseAllMenus(forceClose: true);
    }

    void CouldNotJoin(int status, string message)
    {
        isWaitingForMatchResponse = false;
        MessagePrompt.ShowMessage("Unable to join matchmaking: " + message);
    }

    void CreateSingleplayer()
    {
        LoadingMatchOverlay.Show();
        MatchApi.StartLevel(practiceLevel, Enter, CouldNotStart);
    }

    void CreateLevelMatch()
    {
        string? id = level!.VersionedLevelId;
        Event? start = id switch
        {
            FirstTutorial => Event.tutorial_level1_start,
            "goblinTutorial2" => Event.tutorial_level2_start,
            "goblinTutorial3" => Event.tutorial_level3_start,
            _ => null,
        };
        if (start is { } e)
            Tracker.Track(e);
        LoadingMatchOverlay.Show();
        MatchApi.StartLevelWithDifficulty(
            id,
            difficulty,
            match =>
            {
                Enter(match);
                Tracker.Track(Event.game_start_saga);
            },
            CouldNotStart
        );
    }

    public void PlayTutorial()
    {
        LoadingMatchOverlay.Show();
        MatchApi.StartLevel(
            FirstTutorial,
            match =>
            {
                Tracker.Track(Event.introduction_start_first_match);
                Tracker.Track(Event.tutorial_manual_start);
                if (match != null)
                    MatchApi.ReadyToStartMatch(match.Key, _ => { });
                Enter(match);
            },
            CouldNotStart
        );
    }

    void Enter(Match? match)
    {
        isWaitingForMatchResponse = false;
        if (match == null)
            CouldNotStart(ConnectToGameController.ServerError, "The answer holds no match");
        else
            ConnectToGameController.EnterStarted(match);
    }

    void CouldNotStart(int status, string message)
    {
        Log.Warning($"Failed: {message}");
        isWaitingForMatchResponse = false;
        LoadingMatchOverlay.Hide();
        ConnectToGameController.TellWhyNotStarted(status, message);
    }
}
