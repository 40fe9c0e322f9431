using Quorvale;
using Quorvale.Analytics;
using Quorvale.Api;

// The inside of a building: a panel to open it with a key, and once it is open what there is to do.
public sealed class UnlockableBuildingInterior : Component
{
    public required string buildingName;
    public required SceneObject[] thingsToShowWhenLocked,
        thingsToShowWhenUnLocked;
    public required Label titleText,
        nowOpenText;
    public required Animator nowOpen;
    public required UnlockBuildingPanel panel;

    // Where it stands in the street.
    public required Vector2 place;

    // What one hears inside.
    public TownSounds.AmbienceType ambience;

    // both must have come before the building is open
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
                    Refuse(answer?.Message is { Length: > 0 } reason ? reason.ToUpperInvariant() : "");
            },
            (_, _) => Refuse("")
        );
    }

    // The key has done its work, for all that one sees.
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
        SoundManager.PlaySoundInterface("unlock-a-building", 128, SoundManager.MIXER_GROUP.DEFAULT, 1, false);
        Show(isOpen: true);
        nowOpenText.Text = $"The {Title.ToUpperInvariant()} is now open for training!";
        nowOpen.Play("Fade");
        if (Owner.IsActive && TownCameraController.instance is { } view)
            view.SetPosition(place.X, view.Owner.Y); // who comes out sees how it looks now
    }

    // The key is whole again, unless the server knows better.
    void Refuse(string reason)
    {
        MessagePrompt.ShowMessage(reason != "" ? reason : "The building could not be opened. Please try again.");
        State.progression.Update(true);
        panel.Reset();
    }
}
