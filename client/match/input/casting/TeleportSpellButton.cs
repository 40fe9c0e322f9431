// Starts or cancels the selected legend's recall.
public sealed class TeleportSpellButton : Component
{
    public required Button button;

    // Says what pressing the button will do.
    public required Label question;
    public required TeleportBar castingBar;
    public required SpellDurationRemaining duration;

    Unit? unit;

    // The state that the labels currently show; null until they have been set for this legend.
    bool? isCurrentlyInTP;

    static float ChannelingTime => Tuner.GetGameParameter("teleportChannelingTime").Number;

    public void Init(Unit newUnit)
    {
        unit = newUnit;
        isCurrentlyInTP = null;
        button.Action = OnTap;
    }

    void OnTap()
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
        float left = unit.IsTeleporting() ? unit.currentTPTimeRemaining : 0;
        duration.Show(left / ChannelingTime, left);
        if (unit.IsTeleporting() != isCurrentlyInTP)
            SetupTeleportText(unit, unit.IsTeleporting());
    }

    void SetupTeleportText(Unit unit, bool isTeleporting)
    {
        isCurrentlyInTP = isTeleporting;
        question.Text = Localization.Localize(isTeleporting ? "Cancel ?" : "Recall Now ?");
        castingBar.Setup(isTeleporting ? "Recalling..." : "Finding Safe Recall Spot...", unit, ChannelingTime, paused: !isTeleporting);
    }
}
