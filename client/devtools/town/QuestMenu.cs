// Leads developers into the levels that players don't see, and sets their account up for a test.
public sealed class QuestMenu : Menu
{
    static readonly string[] tutorials = ["goblinTutorial1", "goblinTutorial2", "goblinTutorial3"];

    public static QuestMenu? instance => Single<QuestMenu>.Instance;

    protected override void Activated()
    {
        Single<QuestMenu>.Instance = this;
        Init();
    }

    // Deletes the progress level by level. A failure leaves the rest, and the town, as they are.
    public void ResetTutorialProgress() => ResetFrom(0);

    static void ResetFrom(int level) =>
        CampaignApi.DeleteUserProgressInALevel(
            tutorials[level],
            _ =>
            {
                if (level + 1 < tutorials.Length)
                    ResetFrom(level + 1);
                else
                    SeeTutorialAgain();
            }
        );

    static void SeeTutorialAgain()
    {
        State.Clear();
        Scene.Load(Scene.SCENE.Town);
        Preferences.Set("forceUserToSeeTutorial", 1);
        Preferences.Set("hasFinishedTutorial", 0);
        Preferences.Save();
    }

    public void ResetAccount() => TownController.ResetAccount();

    public void StartSkipAheadLevel() => StartLevel("skipAheadDebugLevel");

    public void StartLevel(string level) =>
        MatchApi.StartLevel(
            level,
            match =>
            {
                if (match != null)
                    ConnectToGameController.EnterStarted(match);
            }
        );

    public void Start3v3()
    {
        PlayMenu.instance?.SelectLevel(Level.GetLevel("testLevel"), autoStart: false, "hard");
        PlayMenu.instance?.ShowMenu();
    }

    public void StartSandbox() => PlayMenu.instance?.SelectLevel(Level.GetLevel("sandbox"), autoStart: true, "normal");
}
