// Leads a new player through the town, chapter by chapter. A chapter is a list of steps; each says one thing, points at one button
// and waits. Until then every other button is off.
public sealed partial class TownTutorialManager : SingleComponent<TownTutorialManager>
{
    // The player knows this kind of game and needs no welcome. It holds until the program ends.
    public static bool hasSkippedTutorial;

    // In the chapter on buildings and training, the HUD comes back with this step.
    const int FirstStepWithHud = 8;

    public required PointAtInterface pointAtInterface;

    readonly ScriptedStep[] orientationChapterSteps = OrientationChapter.Write(),
        buyLegendSteps = BuyLegendChapter.Write(),
        loadoutAndSecondMatch = SecondMatchChapter.Write(),
        unlockBuildingAndTrainSteps = TrainingChapter.Write(),
        earnLootBoxes = LootBoxChapter.Write();

    ScriptedStep[]? currentSteps;
    int stepIndex;

    // Seconds in the current step.
    float t;

    // What the player is to do after a chapter. Whoever leaves the menu instead is led there again.
    bool isExpectedToPlay,
        isExpectedToChooseName;

    public static bool IsInTownTutorial() => instance?.currentSteps != null;

    public static bool IsInTownTutorialAndNotShowingHud() =>
        instance is { currentSteps: { } steps } town && (steps != town.unlockBuildingAndTrainSteps || town.stepIndex < FirstStepWithHud);

    public void TriggerTownTutorial()
    {
        CloseMenus();
        Begin(orientationChapterSteps, hasSkippedTutorial ? 1 : 0);
        foreach (var walker in TownUnits.instance?.townUnits ?? [])
            walker.ResetToEnterTown();
    }

    public void TriggerBuyLegendTutorial()
    {
        CloseMenus();
        Begin(buyLegendSteps);
        State.offers.Update(true); // the offers for new players
    }

    public void TriggerStartMatchTutorial()
    {
        if (State.champions.t.Count < LegendsWithArcher || !GetLoadoutReadyToSet())
        {
            Log.Info("Unable to start tutorial 3 because loadout is wrong");
            return;
        }
        State.profile.t?.HasSetUsername = false; // so that the name is asked for after the match
        CloseMenus();
        Begin(loadoutAndSecondMatch);
    }

    public void TriggerUnlockBuildingAndTrain()
    {
        CloseMenus();
        if (!State.progression.HasState())
            return;
        Begin(unlockBuildingAndTrainSteps);
        OnboardingManager.instance?.OnboardingAllowedToStartOrContinueUserAction();
    }

    public void TriggerUsernameAndLootboxes() => isExpectedToChooseName = TownController.instance?.PickUsernameIfNeedTo() == true;

    public void StartEarnLootboxes() => Begin(earnLootBoxes);

    static void CloseMenus() => TownController.instance?.CloseAllMenus(forceClose: true);

    internal void ExpectToPlay() => isExpectedToPlay = true;

    void Begin(ScriptedStep[] chapter, int firstStep = 0)
    {
        isExpectedToPlay = isExpectedToChooseName = false;
        currentSteps = chapter;
        stepIndex = firstStep;
        t = 0;
        currentSteps[stepIndex].Enter();
    }

    protected override void Step()
    {
        if (TownController.instance is not { IsReady: true } town)
            return; // without its server the town is covered, and the lesson waits
        if (currentSteps != null)
            currentSteps[stepIndex].Update(this);
        else if ((isExpectedToPlay || isExpectedToChooseName) && !town.IsAMenuShowing())
            LeadBack();
        else if (isExpectedToPlay && PlayMenu.instance is { } menu)
            PointAtPlay(menu.playButton.Owner);
    }

    // Not while the player changes a spell in a window above it.
    void PointAtPlay(SceneObject button)
    {
        if (ScriptedStep.InMenu(button))
            pointAtInterface.PointAtUserInterface(button, isThumb: false);
        else
            pointAtInterface.Disable();
    }

    void LeadBack()
    {
        pointAtInterface.Disable();
        if (isExpectedToPlay)
            OnboardingManager.SetStep(OnboardingManager.OnboardingStep.TryAgainPracticeMatch);
        isExpectedToPlay = false;
        if (isExpectedToChooseName)
            TriggerUsernameAndLootboxes();
    }

    public void Transition()
    {
        if (currentSteps is not { } chapter)
            return;
        chapter[stepIndex].Leave(this);
        if (currentSteps != chapter) // leaving it began another chapter
            return;
        stepIndex++;
        t = 0;
        if (stepIndex < chapter.Length)
            chapter[stepIndex].Enter();
        else
        {
            currentSteps = null;
            Log.Info("FINISHED");
        }
    }

    internal static void GoOnIf(bool isDone)
    {
        if (isDone)
            instance?.Transition();
    }

    // For whoever is stuck: the town is free until the next start, which begins the chapter again.
    public void ExitOutOfCurrentTutorialButton()
    {
        currentSteps?[stepIndex].Leave(this);
        currentSteps = null;
        isExpectedToPlay = isExpectedToChooseName = false;
    }

    protected override void Destroyed() => currentSteps = null;
}
