// Leads new players through the town, chapter by chapter.
public class TownTutorialManager : Component
{
    public static TownTutorialManager? instance;

    public static bool IsInTownTutorial() => false;

    public static bool IsInTownTutorialAndNotShowingHud() => false;

    public void TriggerUnlockBuildingAndTrain() { }
}
