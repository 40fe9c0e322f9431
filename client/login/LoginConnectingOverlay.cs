using Quorvale.Api.Client;

// Covers the town during login and loading. The first time, it then turns into the welcome screen.
public sealed partial class LoginConnectingOverlay : SingleComponent<LoginConnectingOverlay>
{
    // By then the clouds have left the town.
    const float SecondsBeforeNews = 2;

    // The REST server's address; the program sets it before it shows the town.
    public static string ENDPOINT_LIVE = "http://127.0.0.1:8080";

    // Reset by the town, which then starts the onboarding. Stored, since a new player may quit while the game still loads.
    public static bool didJustSignUp
    {
        get => Preferences.GetInt("didJustSignUp") == 1;
        set => Preferences.Set("didJustSignUp", value ? 1 : 0);
    }

    public static bool isFirstShowOfSession = true;

    // The player has not chosen yet what to do first.
    public static bool isWaitingForStartOfGameAction = true;

    public required Skeleton skeletonGraphic;
    public required ProgressBar bar;
    public required SceneObject connectingBarPanel;
    public required TownController townController;
    public RateAndReviewManager? rateReviewManager;

    // The welcome screen's buttons for returning players and for new ones.
    public required SceneObject buttons;
    public required SceneObject buttonsOnboarding;

    public required SceneObject serverPickerPanel;
    public required SceneObject languageButton;
    public required SceneObject versionPanel;
    public required LeavingTitle leaving;

    // After a match the overlay goes before anybody sees it.
    bool wasSeen;

    bool hasSetupAfterLogin;

    public static bool ShouldShowWelcomeScreen() => isFirstShowOfSession || isWaitingForStartOfGameAction;

    // Whoever goes straight back into a match comes to the town after it, where invitations and the lobby are.
    public static void SkipWelcomeScreen()
    {
        isFirstShowOfSession = isWaitingForStartOfGameAction = false;
        OnboardingManager.instance?.OnboardingAllowedToStartOrContinueUserAction();
    }

    public void ShowMenu()
    {
        if (!ShouldShowWelcomeScreen())
            return;
        Log.Info("Show the welcome screen");
        Owner.Active = true;
        if (!isFirstShowOfSession)
            LeaveLoading(); // a town that is entered later has never shown it
    }

    protected override void Created()
    {
        Register();
        Log.Debug("Connecting overlay initialize");
        buttons.Active = buttonsOnboarding.Active = versionPanel.Active = false;
        ShowConnecting(true);
        Tracker.Track(Event.connecting_overlay_enable);
        Tracker.TrackOnce(Event.first_connecting_overlay_start);
        Configuration.DefaultApiClient = new(ENDPOINT_LIVE);
        Configuration.ApiKeyPrefix[Authorization] = "Basic";
        PingServer();
        townController.UpdateApiState();
    }

    // Any answer, even an error status, shows that the server is reachable.
    static void PingServer()
    {
        Tracker.TrackOnce(Event.connecting_status_first_test);
        Log.Debug("Send off a status call to initiate contact with the server");
        StatusApi.Get(
            answer =>
            {
                Log.Debug($"API Status: {answer?.Success}");
                Tracker.TrackOnce(Event.connecting_status_first_test_success);
            },
            (_, message) =>
            {
                Log.Warning($"API Status failed to get result: {message}");
                Tracker.TrackOnce(Event.connecting_status_first_test_failed);
            }
        );
    }

    protected override void Step()
    {
        if (State.clientVersion.HasState())
            versionPanel.Active = State.clientVersion.t.Success == false;
        bar.Share = State.LoadedRatio();
        if (Time.Real - lastLoginAttemptTime > SecondsBetweenAttempts)
            LoginWithToken();
        if (!hasSetupAfterLogin && State.HasState())
            Setup();
        bool isWelcome = hasSetupAfterLogin && isWaitingForStartOfGameAction && ShouldShowButtons();
        buttons.Active = isWelcome && OnboardingManager.HasFinishedOnboarding();
        buttonsOnboarding.Active = isWelcome && !OnboardingManager.HasFinishedOnboarding();
    }

    void Setup()
    {
        hasSetupAfterLogin = true;
        if (isFirstShowOfSession)
            After(0.5f, DisplayAnimationDelayed);
    }

    void DisplayAnimationDelayed()
    {
        Log.Debug("Show animation delayed");
        LeaveLoading();
        isFirstShowOfSession = false;
        isWaitingForStartOfGameAction = true;
        Owner.Active = true;
    }

    void LeaveLoading()
    {
        ShowConnecting(false);
        if (ShouldShowButtons())
            return;
        skeletonGraphic.Set(0, "Slide", loops: false);
        skeletonGraphic.Queue(0, "menuLoop", loops: true);
        skeletonGraphic.TimeScale = 1;
    }

    void ShowConnecting(bool isConnecting)
    {
        connectingBarPanel.Active = isConnecting;
        languageButton.Active = !isConnecting;
        serverPickerPanel.Active = !isConnecting && QuorvaleSettings.IsDevModeAccess();
    }

    // The buttons wait until the logo has left its loading animation.
    bool ShouldShowButtons() => skeletonGraphic.Current(0) is { Name: not "animation" };

    public void GoToTown()
    {
        Owner.Active = false;
        isWaitingForStartOfGameAction = false;
    }

    public void GoToPlayMenu()
    {
        townController.PlayButton();
        GoToTown();
    }

    public void GoToShop() => GoToTown();

    public void PlayTutorial()
    {
        if (OnboardingManager.currentOnboardingStep == OnboardingManager.OnboardingStep.InGameTutorialMatch)
        {
            StartTutorialWithNoMenuAskingThem();
            return;
        }
        OnboardingManager.instance?.OnboardingAllowedToStartOrContinueUserAction();
        Owner.Active = false;
    }

    public void StartTutorialWithNoMenuAskingThem()
    {
        isWaitingForStartOfGameAction = false;
        OnboardingManager.instance?.OnboardingAllowedToStartOrContinueUserAction();
    }

    protected override void LateStep() => wasSeen = true;

    protected override void Deactivated()
    {
        Log.Debug("Disable login connecting screen");
        leaving.Begin(wasSeen ? skeletonGraphic : null);
        wasSeen = false;
        Garbage.Collect(); // what drawing the town for the first time has left
        ShowConnecting(true); // the overlay only reappears when the connection is lost
        versionPanel.Active = false;
        rateReviewManager?.Setup();
        TownCameraController.instance?.CloudZoom();
        TownSounds.instance?.ChangeAmbience(TownSounds.AmbienceType.OutdoorTown);
        isWaitingForStartOfGameAction = false;
        LatestNewsMenu.instance?.After(SecondsBeforeNews, LatestNewsMenu.ShowNews);
    }
}
