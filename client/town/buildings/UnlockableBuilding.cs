// A building in the street. It shows whether it is open.
public sealed class UnlockableBuilding : Component
{
    public required string buildingName;
    public SceneObject[] thingsToShowWhenLocked = [],
        thingsToShowWhenUnLocked = [];
    public TownTextOverlay? titleText;
    public string buildingTitle = "";

    // Plays when the player sees it open for the first time.
    public required Animator opening;

    bool? wasOpen;

    public bool IsUnlocked() => BuildingRecord.IsUnlocked(buildingName);

    // Spends a key from the street, without the animation in the room.
    public void Unlock() =>
        ProgressionApi.UnlockBuilding(
            buildingName,
            answer =>
            {
                bool isUnlocked = answer?.Success == true;
                if (isUnlocked)
                    BuildingRecord.KeySpent();
                MessagePrompt.ShowMessage((isUnlocked ? $"Unlocked {buildingTitle}" : answer?.Message ?? "").ToUpperInvariant());
            }
        );

    protected override void Step()
    {
        bool isOpen = IsUnlocked();
        foreach (var thing in thingsToShowWhenUnLocked)
            thing.Active = isOpen;
        foreach (var thing in thingsToShowWhenLocked)
            thing.Active = !isOpen;
        if (isOpen && wasOpen == false)
            opening.Play("Open");
        wasOpen = State.progression.HasState() ? isOpen : null;
        if (titleText is { textToDisplay: "" } && Tuner.isLoaded)
            WriteTitle(titleText);
    }

    void WriteTitle(TownTextOverlay sign)
    {
        buildingTitle = BuildingRecord.TitleOf(buildingName) ?? buildingName;
        sign.textToDisplay = buildingTitle;
        sign.SetText();
    }
}
