/// Calls the selected legend home in no time, or breaks that off.
public sealed class TeleportSpellButton : Component
{
    public required Button button;

    /// What the button would do.
    public required Label question;

    /// What the legend does.
    public required Label message;
    public required ProgressBar bar;
    public required CooldownRing countdown;

    Unit? unit;
    bool? isCurrentlyInTP;

    public void Init(Unit newUnit)
    {
        (unit, isCurrentlyInTP) = (newUnit, null);
        button.Action = Tap;
    }

    void Tap()
    {
        if (!unit.Exists())
            return;
        if (unit.IsTeleporting())
            unit.ControlUnitCancelTeleport();
        else
            unit.ControlUnitTeleport();
    }

    protected override void Step()
    {
        if (!unit.Exists() || unit.isDead)
            return;
        bool isTeleporting = unit.IsTeleporting();
        float left = isTeleporting ? unit.currentTPTimeRemaining : 0,
            share = left / Tuner.GetGameParameter("teleportChannelingTime").Number;
        countdown.Show(share, left);
        bar.Share = isTeleporting ? share : 1;
        if (isTeleporting == isCurrentlyInTP)
            return;
        isCurrentlyInTP = isTeleporting;
        question.Text = Localization.Localize(isTeleporting ? "Cancel ?" : "Recall Now ?");
        message.Text = Localization.Localize(isTeleporting ? "Recalling..." : "Finding Safe Recall Spot...");
    }
}
