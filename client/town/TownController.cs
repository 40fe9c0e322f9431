using Quorvale.Api.Client;

// Runs the town: lets the player in once the data has loaded, and keeps polling the server's state.
public sealed class TownController : SingleComponent<TownController>
{
    // The ancestor of all the town's menus, open or closed.
    public required SceneObject townUI;

    // An interior counts as an open menu while it is active.
    public required SceneObject buildingInteriorMenusParent;

    public required Menu connectingToGameOverlay;

    // Covers the town until it can be entered.
    public required SceneObject LoadingScreen;
    public required Animator hudAnimator;
    public required Picture keySprite;
    public required IncorrectVersionMenu incorrectVersionMenu;

    // Every frame with menus, open or closed.
    public OverlayMenu[] overlayMenus = [];

    Menu[] menus = [];
    bool hasInitMenus;
    bool hasInitAfterLoggingIn;

    // Whether the player is still to be asked for a name and told how the last match went.
    bool hasToAddressPlayer;

    // Building keys of which the player has been told in this visit.
    int toldKeys;

    protected override void FirstStep()
    {
        QuorvaleSettings.Apply();
        Host.Current.KeepScreenOn(); // a match may be watched for long without a touch
        LoadingScreen.Active = true;
        menus = [.. AllMenus()];
        overlayMenus = [.. menus.OfType<OverlayMenu>()];
        connectingToGameOverlay.Init();
        foreach (var menu in menus)
            menu.Init();
        hasInitMenus = true;
        CloseMenusAfterLoad();
        Menu.ClearOpenMenus();
    }

    // False while the server or its data are missing.
    public bool IsReady => hasInitAfterLoggingIn;

    // Whether there is something to read, or will be at once.
    public bool HasNews =>
        IsPlayerThere && (hasToAddressPlayer || MissedMatch.instance?.HasNews == true || MessagePrompt.instance?.IsShowing() == true);

    // False on the title.
    bool IsPlayerThere => hasInitAfterLoggingIn && !LoginConnectingOverlay.ShouldShowWelcomeScreen();

    List<Menu> AllMenus() => townUI.FindAllBelow<Menu>(withInactive: true);

    protected override void Step()
    {
        UpdateApiState();
        if (IsPlayerThere)
        {
            if (hasToAddressPlayer)
                AddressPlayer();
            MissedMatch.instance?.Follow();
            TellOfNewKeys();
        }
        hudAnimator.Set("isShowing", !IsAMenuShowing() && !TownTutorialManager.IsInTownTutorialAndNotShowingHud());
        FindingMatchPanel.instance?.Owner.Active = State.matchMakingStatus.t.IsInQueue == true;
        TrainingFinalizeMenu.UpdateTrainingFinalizeQueue();
    }

    // Shows the login overlay while the server or its data is missing. The overlay also calls this when it is created.
    public void UpdateApiState()
    {
        if (LoginConnectingOverlay.instance is { } overlay)
        {
            bool wasReady = hasInitAfterLoggingIn;
            hasInitAfterLoggingIn = ApiClient.IsOnline() && State.HasState() && hasInitMenus;
            if (!hasInitAfterLoggingIn)
                overlay.Owner.Active = true;
            else if (!wasReady)
                Enter(overlay);
        }
        State.Update();
    }

    // Runs again after every lost connection.
    void Enter(LoginConnectingOverlay overlay)
    {
        if (LoginConnectingOverlay.didJustSignUp)
        {
            LoginConnectingOverlay.didJustSignUp = false;
            OnboardingManager.SetStep(OnboardingManager.OnboardingStep.InGameTutorialMatch);
        }
        foreach (var menu in AllMenus())
            menu.FinishedLoadingApi();
        State.currentMatch.Update(true);
        Tracker.TrackOnce(Event.finished_loading_from_api);
        State.DebugPrintAllApiCallTimeStats();
        LoadingScreen.Active = false;

        hasToAddressPlayer = true;
        OnboardingManager.instance?.TriggerOnboardingWhenAPIReady();
        if (LoginConnectingOverlay.ShouldShowWelcomeScreen())
            overlay.ShowMenu();
        else
        {
            overlay.Owner.Active = false;
            if (Party.IsInLobby())
                LobbyMenu.instance?.ShowMenu();
        }
        LatestNewsMenu.ShowNews();
        GooglePlayGamesManager.Init();
    }

    void AddressPlayer()
    {
        hasToAddressPlayer = false;
        toldKeys = 0;
        MissedMatch.instance?.Ask();
        ConnectToGameController.DealWithPreviousMatchProblemStates();
        if (OnboardingManager.HasFinishedOnboarding())
            PickUsernameIfNeedTo();
        MessagePrompt.ShowQueuedMessage();
    }

    // Without `forceClose`, menus stay open if their `ShouldBeClosedAfterLoad` is false.
    public void CloseAllMenus(bool forceClose)
    {
        foreach (var menu in AllMenus())
            if (!menu.ignoreCloseAll && (forceClose || menu.ShouldBeClosedAfterLoad()))
                menu.CloseMenu();
        foreach (var interior in buildingInteriorMenusParent.Children)
            interior.Active = false;
    }

    public void CloseMenusAfterLoad() => CloseAllMenus(forceClose: false);

    public bool IsAMenuShowing()
    {
        foreach (var menu in menus)
            if (!menu.ignoreCloseAll && menu.IsShowing())
                return true;
        var interiors = buildingInteriorMenusParent.Children;
        for (int i = 0; i < interiors.Count; i++)
            if (interiors[i].IsActive)
                return true;
        return false;
    }

    public bool PickUsernameIfNeedTo()
    {
        if (State.profile.t?.HasSetUsername == true || ChangeUsernameMenu.instance is not { } menu)
            return false;
        menu.ShowMenu();
        if (TutorialOverlay.instance is { } question)
            question.Owner.Active = false;
        return true;
    }

    // After all other messages. A key may come later than the player, with the reward of a match whose end was missed.
    void TellOfNewKeys()
    {
        int keys = BuildingRecord.Keys;
        if (keys > toldKeys && !HasNews && !IsAMenuShowing() && !TownTutorialManager.IsInTownTutorial())
            ShowKeysUnlocked();
        else
            toldKeys = Math.Min(toldKeys, keys);
    }

    public void ShowKeysUnlocked()
    {
        int keys = toldKeys = BuildingRecord.Keys;
        if (keys < 1 || keys == Preferences.GetInt(BuildingRecord.AcknowledgedKeys))
            return;
        string text = Localization.Localize("You found a key! Use keys to unlock buildings within your Town!", "found_key");
        MessagePrompt.ShowMessage(text, keySprite, AcknowledgeKeys);
    }

    static void AcknowledgeKeys()
    {
        // in the onboarding, the next chapter leads to a lock
        if (OnboardingManager.currentOnboardingStep != OnboardingManager.OnboardingStep.UnlockBuildingAndStartTraining)
            WayToLocks.instance?.Show();
        Preferences.Set(BuildingRecord.AcknowledgedKeys, BuildingRecord.Keys);
        Preferences.Save();
    }

    public void PlayButtonTown()
    {
        Tracker.Track(Event.play_button_town);
        PlayButton();
    }

    public void PlayButtonHud()
    {
        Tracker.Track(Event.play_button_top);
        PlayButton();
    }

    public void PlayButton()
    {
        if (TownTutorialManager.IsInTownTutorial())
            PlayMenu.instance?.SelectLevel(Level.GetLevel("firstRealGame"), autoStart: false, "normal");
        else if (Party.IsInLobby())
            LobbyMenu.instance?.ShowMenu();
        else
            AlterMenu.instance?.ShowMenu();
    }

    public void ShowUpdateDialog() => incorrectVersionMenu.Owner.Active = true;

    public void OpenTrelloBoardButton() => Host.Current.OpenAddress(Addresses.RoadMap);

    public void OpenForum() => Host.Current.OpenAddress(Addresses.CommunityInvite);

    // Called on pause and quit: an absent player must not be put into a match.
    public void CancelMatchMaking()
    {
        if (State.matchMakingStatus.t.IsInQueue != true)
            return;
        State.matchMakingStatus.t.IsInQueue = false;
        MatchMakingApi.LeaveMatchMakingQueue(_ =>
        {
            State.matchMakingStatus.t.IsInQueue = false; // again, as an older answer may have restored the queue state
            State.matchMakingStatus.Update(true);
            Tracker.Track(Event.matchmaking_cancel);
        });
    }

    protected override void Paused(bool paused)
    {
        if (paused)
            CancelMatchMaking();
        else if (State.HasAuthorization())
        {
            State.profile.Update(true);
            State.progression.Update(true);
        }
    }

    protected override void Quitting() => CancelMatchMaking();

    protected override void Destroyed() => State.RemoveAllListeners();

    // Starts over with a new player.
    public static void ResetAccount()
    {
        Log.Info("Reset and create a new account");
        if (GooglePlayGamesManager.Service is { IsSignedIn: true })
            GooglePlayGamesManager.hasUnResolvedSavedGame = true;
        LoginConnectingOverlay.ForgetAccount();
        Scene.Load(Scene.SCENE.Town);
    }
}
