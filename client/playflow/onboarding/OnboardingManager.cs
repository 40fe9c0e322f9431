// Leads a new player from the first login to the open town. Its step is stored, so that whoever quits goes on where they were.
public sealed partial class OnboardingManager : SingleComponent<OnboardingManager>
{
    public enum OnboardingStep
    {
        None,
        InGameTutorialMatch,
        TownOrientation,
        TownBuyLegend,
        TownStartPracticeMatch,
        TryAgainPracticeMatch,
        UnlockBuildingAndStartTraining,
        SetUsernameAndLootBoxes,
    }

    const string StoredStep = "onboardingStep",
        ScriptedPart = "finishedScriptedPartOfTutorial";

    public static OnboardingStep currentOnboardingStep;

    // Nothing starts before the player has chosen to go on.
    static bool onboardingIsEnabled;

    // The current step has been started.
    static bool hasDeterminedTutorialStep;

    // Onboarding waits while the developers' window is open.
    public DevUnlockAccess? devUnlockAccessMenu;

    // The lesson or the first real match.
    public static bool IsPlayingFirstMatches =>
        currentOnboardingStep is > OnboardingStep.None and < OnboardingStep.UnlockBuildingAndStartTraining;

    public static bool HasFinishedOnboarding() => currentOnboardingStep == OnboardingStep.None;

    protected override void Created()
    {
        Register();
        hasDeterminedTutorialStep = false;
        string stored = Preferences.GetText(StoredStep);
        currentOnboardingStep = Array.Find(Enum.GetValues<OnboardingStep>(), step => step.ToString() == stored);
        Log.Info($"LOADED ONBOARDING STEP: {currentOnboardingStep}");
    }

    public static void SetStep(OnboardingStep step)
    {
        Log.Info($"Set onboarding step: {step}");
        currentOnboardingStep = step;
        Preferences.Set(StoredStep, step.ToString());
        Preferences.Save();
        hasDeterminedTutorialStep = false;
        Tracker.Track(EventOf(step));
    }

    static Event EventOf(OnboardingStep step) =>
        step switch
        {
            OnboardingStep.InGameTutorialMatch => Event.onboarding_start_tutorial,
            OnboardingStep.TownOrientation => Event.onboarding_orientation,
            OnboardingStep.TownBuyLegend => Event.onboarding_buy_legend,
            OnboardingStep.TownStartPracticeMatch or OnboardingStep.TryAgainPracticeMatch => Event.onboarding_start_first_real_match,
            OnboardingStep.UnlockBuildingAndStartTraining => Event.onboarding_unlock_building_start_training,
            OnboardingStep.SetUsernameAndLootBoxes => Event.onboarding_username_lootbox,
            _ => Event.onboarding_finished,
        };

    public static void StartOnboarding() => SetStep(OnboardingStep.InGameTutorialMatch);

    // For players who know this kind of game.
    public void SkipTutorial()
    {
        TownTutorialManager.hasSkippedTutorial = true;
        SetStep(OnboardingStep.None);
        TownController.instance?.PickUsernameIfNeedTo();
    }

    public void OnboardingAllowedToStartOrContinueUserAction() => onboardingIsEnabled = true;

    public static void AwaitPlayer() => onboardingIsEnabled = false;

    public static bool HasFinishedLevel(string levelId) =>
        State.campaignProgress.HasState() && State.campaignProgress.t.Levels?.Exists(level => level.LevelId == levelId) == true;

    // The scripted part of the tutorial match is enough: whoever has it behind them need not repeat it.
    public static void SetFinishedScriptedPartOfTutorial()
    {
        Preferences.Set(ScriptedPart, 1);
        Preferences.Save();
    }

    public static bool HasFinishedScriptedPartOfTutorial() => Preferences.GetInt(ScriptedPart) == 1;
}
