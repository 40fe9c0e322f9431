using Quorvale;
using Quorvale.Analytics;
using Quorvale.Api;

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

    public TownSounds.AmbienceType ambience;

    // the building opens only when both are true
    bool isAnimationFinished,
        serverSuccess;

    string Title => BuildingRecord.TitleOf(buildingName) ?? buildingName;

    public bool IsUnlocked() => BuildingRecord.IsUnlocked(buildingName);

    protected override void Activated()
    {
        Tracker.Track(Event.menu_training_building);
        TownSounds.instance?.ChangeAmbience(ambience);
        isAnimationFinished = false;
        titleText.Text = Localization.Localize(Title).ToUpperInvariant();
        nowOpenText.Text = "";
        Show(IsUnlocked());
    }

    protected override void Deactivated() => TownSounds.instance?.ChangeAmbience(TownSounds.AmbienceType.OutdoorTown);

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

    void UnlockSuccess()
    {
        Preferences.Set(BuildingRecord.AcknowledgedKeys, BuildingRecord.Keys - 1);
        Preferences.Save();
        State.progression.Update(true);
        SoundManager.PlaySoundInterface("unlock-a-building");
        Show(isOpen: true);
        nowOpenText.Text = $"The {Title.ToUpperInvariant()} is now open for training!";
        nowOpen.Play("Fade");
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
