// What the chapters do to the player's records, and how developers set an account up for a chapter.
public sealed partial class TownTutorialManager
{
    const int LegendsWithArcher = 6,
        LootBoxesToGive = 2,
        SecondsBetweenRequests = 5;

    internal const string LaneToFill = "adc";

    // Who plays in the other lanes, in their order.
    static readonly string[] firstTeam = ["fighter", "giant", "cannonMan", "healer"];

    public static Champion? Archer => Champion.GetChampionOfType("elvenArcher");

    // None have been given, or not yet.
    public static bool HasNoLootBoxesToGive { get; private set; }

    // Fills four lanes and leaves the last one for the archer. Changes nothing while a legend is missing.
    public static bool GetLoadoutReadyToSet()
    {
        var team = Array.ConvertAll(firstTeam, Champion.GetChampionOfType);
        if (!State.loadout.HasState() || Archer == null || team.Contains(null))
            return false;
        for (int i = 0; i < team.Length; i++)
            Loadout.SetChampionKeyFromPosition(Loadout.positionAbreviations[i], team[i]!.Key);
        Loadout.SetChampionKeyFromPosition(LaneToFill, "");
        State.loadout.NoteEdit();
        return true;
    }

    // For players who come to the chapter on hiring with a hired legend.
    public void HasBoughtLegend()
    {
        if (State.champions.t.Count < LegendsWithArcher)
            return;
        CloseMenus();
        Transition();
        OnboardingManager.SetStep(OnboardingManager.OnboardingStep.TownStartPracticeMatch);
        MessagePrompt.ShowMessage(
            "Tutorial interrupted because you have already purchased a legend before. Usually you would buy the Elven Archer and see it walk into town"
        );
    }

    public void TransitionIfATrainingIsFinished()
    {
        if (State.training.t.Training?.Exists(training => new TrainingClock(training).IsDue) == true)
            Transition();
    }

    public void EndTutorial() => OnboardingManager.SetStep(OnboardingManager.OnboardingStep.None);

    public void GiveLootBoxesAtEndOfTutorial()
    {
        HasNoLootBoxesToGive = false;
        DevApi.DevCommand(
            "tutorial2LootBox",
            answer =>
            {
                HasNoLootBoxesToGive = answer?.Success == false; // opened before the lesson began again
                if (HasNoLootBoxesToGive)
                    return;
                CurrencyQueueController.lootBoxCurrencyQueue.QueueAmountToGive(
                    LootBoxesToGive,
                    addToTotal: true,
                    delayBeforeGiving: 0.5f,
                    addAfterAllOthers: true,
                    source: null,
                    hasAnimation: true
                );
                State.lootBoxes.Update(true);
            },
            (status, message) =>
            {
                HasNoLootBoxesToGive = true;
                Log.Error($"error: {message}");
                if (status >= ConnectToGameController.ServerError)
                    After(SecondsBetweenRequests, GiveLootBoxesAtEndOfTutorial);
            }
        );
    }

    // For whoever quit before they came.
    public void GiveMissedLootBoxes() => Command("tutorial2LootBox", () => State.lootBoxes.Update(true));

    public void ResetAccountBackToUnlockBuildingState() => Command("setForUnlockBuildingTutorial", State.Refresh);

    public void ResetSeason() => Command("resetSeasonProgress", () => State.seasonProgress.Update(true));

    public void AwardSeasonExperience() => Command("giveSeasonExperience", () => State.seasonProgress.Update(true));

    public void GiveGemsAndGold() => Command("giveGemsAndGold", () => State.profile.Update(true));

    public void ResetAccountBackToWelcomeState() =>
        Command(
            "setForTownTutorial",
            () =>
            {
                State.Refresh();
                OnboardingManager.SetStep(OnboardingManager.OnboardingStep.TownOrientation);
            }
        );

    static void Command(string name, Action done) => DevApi.DevCommand(name, _ => done(), (_, message) => Log.Error($"error: {message}"));
}
