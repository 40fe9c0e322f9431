// Opens a locked building for one key.
public sealed class UnlockBuildingPanel : Component
{
    public required string buildingName;
    public required Button unlockButton;
    public required Label buildingTitle,
        buildingDescription;

    // Moves the panel at the lower edge.
    public required Animator bottomPanel;

    // Shows the hint about the next key.
    public required Animator keyRequired;

    public required BuildingUnlockedAnimation key;

    // Whether the key turns, or waits for the server's answer.
    public bool IsTurning => !unlockButton.Owner.Active;

    UnlockableBuildingInterior Interior => Owner.FindAbove<UnlockableBuildingInterior>()!;

    /// <summary>
    /// Null when the panel has no Menu above it, which is why each use is conditional.
    /// </summary>
    SceneObject? CloseButton => Owner.FindAbove<Menu>()?.closeButton;

    protected override void Activated()
    {
        buildingTitle.Text = Localization.Localize(BuildingRecord.TitleOf(buildingName) ?? "");
        buildingDescription.Text = Localization.Localize(BuildingRecord.DescriptionOf(buildingName) ?? "");
        Reset();
    }

    /// <summary>
    /// Undoes what Unlock changed, both on activation and after a failed unlock. Showing the button
    /// again also makes IsTurning false.
    /// </summary>
    public void Reset()
    {
        key.ResetAnimation();
        bottomPanel.Play("BuildingBottomPanelNormal");
        unlockButton.Owner.Active = true;
        unlockButton.Action = Unlock;
        CloseButton?.Active = true;
    }

    void Unlock()
    {
        // Without a key nothing is sent and the button stays, so the player can tap again later.
        if (BuildingRecord.Keys == 0)
        {
            keyRequired.Play("Fade");
            return;
        }
        key.Play();
        CloseButton?.Active = false;
        // Must happen before StartUnlocking: a hidden button cannot send a second request, and
        // IsTurning becomes true, which keeps a progression update from opening the room while the
        // key turns.
        unlockButton.Owner.Active = false;
        bottomPanel.Play("BuildingBottomPanelShrink");
        Interior.StartUnlocking();
    }

    /// <summary>
    /// The menu can be closed again even if the server has not answered; the interior waits for
    /// both.
    /// </summary>
    public void UnlockAnimationFinished()
    {
        CloseButton?.Active = true;
        Interior.FinishedAnimation();
    }
}
