// Leads a new player from the first login to the open town.
public class OnboardingManager : Component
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

    public static OnboardingManager? instance;

    public static OnboardingStep currentOnboardingStep;

    public static bool HasFinishedOnboarding() => currentOnboardingStep == OnboardingStep.None;

    // No steps are implemented yet, so onboarding always counts as finished.
    public static void SetStep(OnboardingStep step) { }

    public void TriggerOnboardingWhenAPIReady() { }

    public void OnboardingAllowedToStartOrContinueUserAction() { }

    public static void SetFinishedScriptedPartOfTutorial() => Preferences.Set("finishedScriptedPartOfTutorial", 1);
}
