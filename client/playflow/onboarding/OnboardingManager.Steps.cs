// Starts what the current step asks for, as soon as the records that it needs have arrived.
public sealed partial class OnboardingManager
{
    const string TutorialLevel = "goblinTutorial1",
        FirstRealMatch = "firstRealGame";

    // Real seconds before the herald asks for a name, and game seconds before the menu opens.
    const float TimeBeforeName = 1.5f;

    protected override void Step() => TriggerOnboardingWhenAPIReady();

    public void TriggerOnboardingWhenAPIReady()
    {
        if (!onboardingIsEnabled || hasDeterminedTutorialStep || devUnlockAccessMenu is { IsRunning: true })
            return;
        if (!RemoteTuningVariables.shouldAutoStartTutorialLevels)
        {
            LeaveOut();
            return;
        }
        if (!HasRecords() || PlayMenu.instance?.isWaitingForMatchResponse == true)
            return;
        if (TownController.instance is { IsReady: false } or { HasNews: true })
            return; // the next chapter would close it before it can be read, or repeat a match whose victory was missed
        if (State.currentMatch.t?.Key != null)
            return; // the player has only lost the connection, or plays on at another machine
        hasDeterminedTutorialStep = true;
        Log.Info($"Check if has finished: {HasFinishedLevel(FirstRealMatch)}");
        Log.Info($"Do onboarding step: {currentOnboardingStep}");
        DoStep();
    }

    static bool HasRecords() =>
        State.HasState() && State.profile.HasState() && State.progression.HasState() && State.campaignProgress.HasState();

    // Skips the onboarding in this run. The stored step is kept, so that it can go on when tutorials start by themselves again.
    static void LeaveOut()
    {
        bool hadToPlay = currentOnboardingStep == OnboardingStep.InGameTutorialMatch;
        currentOnboardingStep = OnboardingStep.None;
        hasDeterminedTutorialStep = true;
        if (!hadToPlay)
            return;
        LoadingMatchOverlay.Hide();
        LoginConnectingOverlay.instance?.GoToTown();
    }

    void DoStep()
    {
        switch (currentOnboardingStep)
        {
            case OnboardingStep.InGameTutorialMatch when HasFinishedLevel(TutorialLevel) || HasFinishedScriptedPartOfTutorial():
                LoadingMatchOverlay.Hide();
                SetStep(OnboardingStep.TownOrientation);
                break;
            case OnboardingStep.InGameTutorialMatch:
                LoadingMatchOverlay.Show();
                MatchApi.StartLevel(TutorialLevel, EnterTutorial, CouldNotStartTutorial);
                break;
            case OnboardingStep.TownOrientation:
                TownTutorialManager.instance?.TriggerTownTutorial();
                break;
            case OnboardingStep.TownBuyLegend:
                TownTutorialManager.instance?.TriggerBuyLegendTutorial();
                break;
            case OnboardingStep.TownStartPracticeMatch or OnboardingStep.TryAgainPracticeMatch when HasFinishedLevel(FirstRealMatch):
                Log.Info("Has finished first real game so progress to unlock and start training");
                SetStep(OnboardingStep.UnlockBuildingAndStartTraining);
                break;
            case OnboardingStep.TownStartPracticeMatch or OnboardingStep.TryAgainPracticeMatch:
                TownTutorialManager.instance?.TriggerStartMatchTutorial();
                break;
            case OnboardingStep.UnlockBuildingAndStartTraining:
                TownTutorialManager.instance?.TriggerUnlockBuildingAndTrain();
                break;
            case OnboardingStep.SetUsernameAndLootBoxes when State.profile.t?.HasSetUsername == true:
                TownTutorialManager.instance?.GiveMissedLootBoxes();
                SetStep(OnboardingStep.None);
                break;
            case OnboardingStep.SetUsernameAndLootBoxes:
                StartUsernameSetStep();
                break;
        }
    }

    void EnterTutorial(Match? match)
    {
        if (match == null)
        {
            CouldNotStartTutorial(ConnectToGameController.ServerError, "The answer holds no match");
            return;
        }
        MatchApi.ReadyToStartMatch(match.Key, _ => { });
        Tracker.Track(Event.introduction_start_first_match);
        Tracker.Track(Event.tutorial_force_start);
        ConnectToGameController.EnterStarted(match);
    }

    // Leads back to the title, whose play button tries again.
    void CouldNotStartTutorial(int status, string message)
    {
        if (IsDestroyed)
            return; // only the answer was lost: the match has been found all the same
        Log.Warning($"Could not start the tutorial: {message}");
        onboardingIsEnabled = hasDeterminedTutorialStep = false;
        LoadingMatchOverlay.Hide();
        LoginConnectingOverlay.isWaitingForStartOfGameAction = true;
        LoginConnectingOverlay.instance?.ShowMenu();
        ConnectToGameController.TellWhyNotStarted(status, message);
    }

    public void StartUsernameSetStep()
    {
        Run(SoundManager.PlaySoundInterfaceDelayed("choose-a-username", TimeBeforeName, SoundManager.MIXER_GROUP.ANNO));
        TownController.instance?.CloseAllMenus(forceClose: true);
        After(TimeBeforeName, ShowUsernameSelectMenuDelayed);
    }

    public void ShowUsernameSelectMenuDelayed() => TownTutorialManager.instance?.TriggerUsernameAndLootboxes();
}
