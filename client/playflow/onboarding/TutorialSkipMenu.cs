// Asks a new player how well they know games of this kind. Whoever knows them well needs no tutorial.
sealed class TutorialSkipMenu : SingleMenu<TutorialSkipMenu>
{
    public void SkipTutorial()
    {
        Tracker.Track(Event.moba_experienced);
        OnboardingManager.instance?.SkipTutorial();
        OnboardingManager.instance?.OnboardingAllowedToStartOrContinueUserAction();
        LoginConnectingOverlay.instance?.Owner.Active = false;
        CloseMenu();
    }

    public void HavePlayedBefore() => StartTutorial(Event.moba_played_before);

    public void NeverHeardOf() => StartTutorial(Event.moba_never_heard_of);

    void StartTutorial(Event answer)
    {
        Tracker.Track(answer);
        LoginConnectingOverlay.instance?.StartTutorialWithNoMenuAskingThem();
        CloseMenu();
    }
}
