// Starts or cancels the selected legend's recall.
public sealed class TeleportSpellButton : SpellButton
{
    // Says what pressing the button will do.
    public required Label question;
    public required TeleportBar castingBar;

    Unit? previousUnit;

    // The state that the texts show now.
    bool isCurrentlyInTP;

    protected override void SetupTeleportText()
    {
        bool isTeleporting = unit!.IsTeleporting();
        if (unit == previousUnit && isTeleporting == isCurrentlyInTP)
            return;
        previousUnit = unit;
        isCurrentlyInTP = isTeleporting;
        question.Text = Localization.Localize(isTeleporting ? "Cancel ?" : "Recall Now ?");
        if (isTeleporting)
            castingBar.Setup("Recalling...", unit, Tuner.GetGameParameter("teleportChannelingTime").Number, paused: false);
        else
            castingBar.Setup("Finding Safe Recall Spot...", unit, 1, paused: true);
    }
}
