// The inside of a building: the unlock panel while it is locked, its content afterwards.
public sealed class UnlockableBuildingInterior : Component
{
    public required string buildingName;
    public required SceneObject[] thingsToShowWhenLocked,
        thingsToShowWhenUnLocked;
    public required Label titleText,
        nowOpenText;
    public required Animator nowOpen;
    public required UnlockBuildingPanel panel;

    // The building's position in the street.
    public required Vector2 place;

    // the building opens only when both are true
    bool isAnimationFinished,
        serverSuccess;

    string buildingTitle => BuildingRecord.TitleOf(buildingName) ?? buildingName;

    public bool IsUnlocked() => BuildingRecord.IsUnlocked(buildingName);

    protected override void Activated()
    {
        Tracker.Track(Event.menu_training_building);
        titleText.Text = Localization.Localize(buildingTitle).ToUpperInvariant();
        nowOpenText.Text = "";
        if (IsUnlocked())
            Unlock();
        else
            Lock();
        this.Watch(OpenIfUnlocked, State.progression);
    }

    // The answer to an unlock may have been lost. A key that still turns opens the building at its end.
    void OpenIfUnlocked()
    {
        if (IsUnlocked() && !panel.IsTurning)
            Unlock();
    }

    public void Unlock() => Show(isOpen: true);

    public void Lock() => Show(isOpen: false);

    void Show(bool isOpen)
    {
        foreach (var thing in thingsToShowWhenUnLocked)
            thing.Active = isOpen;
        foreach (var thing in thingsToShowWhenLocked)
            thing.Active = !isOpen;
    }

    public void StartUnlocking()
    {
        isAnimationFinished = serverSuccess = false;
        ProgressionApi.UnlockBuilding(
            buildingName,
            answer =>
            {
                if (answer?.Success == true)
                {
                    serverSuccess = true;
                    if (isAnimationFinished)
                        UnlockSuccess();
                }
                else
                    UnlockFailed(answer?.Message is { Length: > 0 } reason ? reason.ToUpperInvariant() : "");
            },
            (_, _) => UnlockFailed("")
        );
    }

    // Called when the unlock animation ends; the server may not have answered yet.
    public void FinishedAnimation()
    {
        isAnimationFinished = true;
        if (serverSuccess)
            UnlockSuccess();
    }

    public void UnlockSuccess()
    {
        BuildingRecord.KeySpent();
        Unlock();
        nowOpenText.Text = string.Format(Localization.Localize("The {0} is now open for training!"), titleText.Text);
        nowOpen.Speed = 0.5f;
        nowOpen.Play("Fade");
        Owner.FindBelow<Keeper>()?.Cheer();
        if (Owner.IsActive && TownCameraController.instance is { } view)
            view.SetPosition(place.X, view.Owner.Y); // so that the player sees the unlocked building on leaving
    }

    // Resets the panel and fetches the progression again, in case the unlock did go through.
    void UnlockFailed(string reason)
    {
        MessagePrompt.ShowMessage(reason != "" ? reason : "The building could not be opened. Please try again.");
        State.progression.Update(true);
        panel.Reset();
    }
}
