using Quorvale;
using Quorvale.Analytics;
using Quorvale.Api.Model;

// Who plays where in the next match, and the button that starts it.
sealed partial class PlayMenu : SingleMenu<PlayMenu>
{
    public required SelectChampionCard[] selectChampionCards;
    public required SelectChampionScreen selectChampionScreen;
    public required Button playButton;
    public required Label playButtonText,
        invalidText;

    // What the button shows, and what takes its place while the server is asked.
    public required SceneObject playText,
        busyIndicator;

    // Tells why nothing can be started while the player waits in a queue.
    public required Animator animator;

    public required SceneObject soloDuoTogglePanel;
    public required MenuToggle soloDuoToggle;

    // What is played, in words and in a picture.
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

    protected override void FirstStep()
    {
        State.training.AddListener(Load);
        State.partyLoadout.AddListener(Load);
    }

    protected override void Activated()
    {
        isInPartyMode = Party.IsInBasicParty();
        isWaitingForMatchResponse = isWaitingForLoadoutSetRequest = false;
        Fill();
        LanguageSelectMenu.OnLanguageChanged += Fill;
        Log.Info($"Open the play menu at {Time.Utc:u}");
        Tracker.Track(Event.menu_play);
    }

    protected override void Deactivated() => LanguageSelectMenu.OnLanguageChanged -= Fill;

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
            TownController.instance?.CloseAllMenus(forceClose: true);
            MessagePrompt.ShowMessage("Party has been disbanded");
            return;
        }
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
            && (!Party.IsInBasicParty() || Party.IsPartyLeader())
            && State.matchMakingStatus.t.IsInQueue != true
            && !ConnectToGameController.IsConnecting();
    }
}
