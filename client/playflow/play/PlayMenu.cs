// Where the player assigns legends to lanes and starts the match.
sealed partial class PlayMenu : SingleMenu<PlayMenu>
{
    public required SelectChampionCard[] selectChampionCards;
    public required SelectChampionScreen selectChampionScreen;
    public required SavedLoadoutsPanel savedLoadoutsPanel;
    public required Button playButton;
    public required Label playButtonText,
        invalidText;

    // The play button's face, and the spinner that replaces it during a request.
    public required SceneObject playText,
        busyIndicator;

    // Shows the search overlay while the player is in a queue.
    public required Animator animator;

    public required SceneObject soloDuoTogglePanel;
    public required MenuToggle soloDuoToggle;

    // Description and picture of the match.
    public required Label matchText;
    public required MatchPicture matchPicture;

    public bool isWaitingForMatchResponse,
        isWaitingForLoadoutSetRequest;

    bool isInPartyMode,
        hasLegendsThatLookAlike;

    public override void Init()
    {
        base.Init();
        LevelPictures.DrawAhead();
    }

    protected override void Activated()
    {
        State.isPlayingAlone = gameMode is GAME_MODES.PRACTICE or GAME_MODES.LEVEL;
        isInPartyMode = Party.PlaysNextMatch();
        isWaitingForMatchResponse = isWaitingForLoadoutSetRequest = false;
        this.Watch(Fill, State.champions, State.loadout, State.partyLoadout, State.training, State.tuner);
        StrategyMenu.instance?.DrawMapAhead();
        Log.Info($"Open the play menu at {Time.Utc:u}");
        Tracker.Track(Event.menu_play);
    }

    protected override void Deactivated() => State.isPlayingAlone = false;

    void Fill()
    {
        BindLaneCards();
        ShowMatch();
        Load();
    }

    protected override void Step()
    {
        UpdateSoloDuoToggle();
        if (isInPartyMode && !Party.IsInBasicParty())
        {
            isInPartyMode = false; // the menu goes on until its closing animation has ended
            if (Party.IsInLobby() || PartyMenu.IsInvited)
                return; // the leader has led everybody there, or somebody has invited the player, who was still waiting alone
            TownController.instance?.CloseAllMenus(forceClose: true);
            MessagePrompt.ShowMessage("Party has been disbanded");
            return;
        }
        savedLoadoutsPanel.Owner.Active = !Party.PlaysNextMatch();
        animator.Set("IsMatchMaking", State.matchMakingStatus.t.IsInQueue == true);
        FillEmptySpotIfInALessThan5ModeAndNoParty();
        bool isBusy = isWaitingForLoadoutSetRequest || isWaitingForMatchResponse;
        busyIndicator.Active = isBusy;
        playText.Active = !isBusy;
        playButton.IsInteractable = !isBusy && IsPlayable();
        playButton.Owner.Active = !TownTutorialManager.IsInTownTutorial();
        invalidText.Owner.Active = hasLegendsThatLookAlike;
    }

    bool IsPlayable()
    {
        foreach (string position in Loadout.positionAbreviations)
            if (Loadout.GetChampionFromPosition(position) == null)
                return false;
        return !hasLegendsThatLookAlike
            && (!Party.PlaysNextMatch() || Party.IsPartyLeader())
            && State.matchMakingStatus.t.IsInQueue != true
            && !ConnectToGameController.IsConnecting();
    }
}
