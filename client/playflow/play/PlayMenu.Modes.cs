// Selects the game mode and level.
sealed partial class PlayMenu
{
    public enum GAME_MODES
    {
        QUICK_PLAY,
        PRACTICE,
        LEVEL,
        COOP_PLAY,
        QUICK_PLAY_DUO,
        SELECT_LOADOUT,
        CASUAL,
        LOBBY,
    }

    const string NoTeamMate = "noTeamMate";

    static readonly string[] practiceLevels = ["practiceNormal", "practiceHard", "practiceInsane", "firstRealGame"],
        practiceLevelTitles = ["Practice Normal", "Practice Hard", "Practice Insane", "Practice"];

    // The difficulty of the last started level; also used to replay it.
    public static string difficulty = "hard";

    public GAME_MODES gameMode;

    // Kept during a match, like its difficulty.
    static Level? level;
    static string levelDifficulty = difficulty;

    string practiceLevel = "practiceNormal";

    string PracticeTitle => practiceLevelTitles[Array.IndexOf(practiceLevels, practiceLevel)];

    public void SelectQuickPlay() => Show(GAME_MODES.QUICK_PLAY);

    public void SelectQuickPlayDuo() => Show(Preferences.GetInt(NoTeamMate) == 1 ? GAME_MODES.QUICK_PLAY : GAME_MODES.QUICK_PLAY_DUO);

    public void SelectCasual() => Show(GAME_MODES.CASUAL);

    public void SelectCoop() => Show(GAME_MODES.COOP_PLAY);

    public void SelectLobby() => Show(GAME_MODES.LOBBY);

    public void SelectLoadoutOnly() => Show(GAME_MODES.SELECT_LOADOUT);

    public static bool HasChosenCampaignLevel =>
        State.campaignData.t.GetValueOrDefault(State.PRIMARY_CAMPAIGN)?.Levels?.Exists(IsChosen) == true;

    static bool IsChosen(Level one) => one.VersionedLevelId == level?.VersionedLevelId;

    // Uses the previously selected level.
    public void SelectMiniMatch()
    {
        difficulty = levelDifficulty;
        Show(GAME_MODES.LEVEL);
    }

    public void SelectPractice(string level)
    {
        if (practiceLevels.Contains(level))
        {
            practiceLevel = level;
            difficulty = "normal";
        }
        Show(GAME_MODES.PRACTICE);
    }

    void Show(GAME_MODES mode)
    {
        SelectGameMode(mode);
        ShowMenu();
    }

    public void SelectGameMode(GAME_MODES mode)
    {
        gameMode = mode;
        subtitle = "SET LEGENDS";
        string party = Party.IsInBasicParty() ? " AS PARTY" : "";
        (title, Event? opened) = mode switch
        {
            GAME_MODES.QUICK_PLAY => ("2v2" + party, Event.menu_quickplay),
            GAME_MODES.PRACTICE => (PracticeTitle.ToUpperInvariant(), Event.menu_practice),
            GAME_MODES.COOP_PLAY => ("KROVIS' LAST STAND", Event.menu_coop),
            GAME_MODES.QUICK_PLAY_DUO => ("2v2", Event.menu_duoquickplay),
            GAME_MODES.SELECT_LOADOUT => ("SET LEGENDS", null),
            GAME_MODES.CASUAL => ("1v1" + party, Event.menu_casual),
            GAME_MODES.LOBBY => ("LOBBY", null),
            GAME_MODES.LEVEL => (level?.Title ?? title, null),
            _ => (title, default(Event?)),
        };
        if (mode == GAME_MODES.SELECT_LOADOUT)
            subtitle = "WAITING FOR PARTY LEADER TO START MATCH";
        if (opened is { } e)
            Tracker.Track(e);
    }

    // With `autoStart` the match begins without showing the menu.
    public void SelectLevel(Level? level, bool autoStart, string difficulty)
    {
        if (level == null)
            return;
        PlayMenu.difficulty = levelDifficulty = difficulty;
        PlayMenu.level = level;
        gameMode = GAME_MODES.LEVEL;
        subtitle = "SET LEGENDS vs";
        title = level.Title ?? "";
        if (autoStart)
            CreateLevelMatch();
        else
            ShowMenu();
    }

    void ShowMatch()
    {
        playButtonText.Text = Localization.Localize(gameMode == GAME_MODES.LOBBY ? "LOBBY" : "PLAY").ToUpperInvariant();
        bool isLevel = gameMode == GAME_MODES.LEVEL;
        var described = gameMode == GAME_MODES.QUICK_PLAY && Party.IsInBasicParty() ? GAME_MODES.QUICK_PLAY_DUO : gameMode;
        matchText.Text = Localization.Localize(isLevel ? level?.Description ?? "" : ModeLooks.DescriptionOf(described));
        var picture = isLevel ? LevelPictures.Of(level?.VersionedLevelId) : ModeLooks.PictureOf(gameMode);
        matchPicture.Picture = picture;
        matchPicture.Kept = LevelPictures.HeroOf(picture);
    }

    void UpdateSoloDuoToggle()
    {
        soloDuoTogglePanel.Active = gameMode is GAME_MODES.QUICK_PLAY or GAME_MODES.QUICK_PLAY_DUO && !Party.IsInBasicParty();
        if (soloDuoTogglePanel.Active)
            soloDuoToggle.SetToggle(gameMode == GAME_MODES.QUICK_PLAY_DUO);
    }

    public void SoloDuoToggleChanged()
    {
        gameMode = gameMode == GAME_MODES.QUICK_PLAY ? GAME_MODES.QUICK_PLAY_DUO : GAME_MODES.QUICK_PLAY;
        ShowMatch();
        Preferences.Set(NoTeamMate, gameMode == GAME_MODES.QUICK_PLAY ? 1 : 0);
        Preferences.Save();
    }
}
