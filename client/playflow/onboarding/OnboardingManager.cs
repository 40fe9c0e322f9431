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

    // Until there are steps to take, everybody has taken them.
    public static void SetStep(OnboardingStep step) { }

    public void TriggerOnboardingWhenAPIReady() { }

    public void OnboardingAllowedToStartOrContinueUserAction() { }

    public static void SetFinishedScriptedPartOfTutorial() => Preferences.Set("finishedScriptedPartOfTutorial", 1);
}
