/// Calls the selected legend home in no time, or breaks that off.
public sealed class TeleportSpellButton : Component
{
    /// By which an open shop pushes the bar aside.
    const float ShopShift = -270;

    public required Button button;

    /// What the button would do.
    public required Label question;

    /// What the legend does.
    public required Label message;
    public required ProgressBar bar;

    /// Both of them, over the battlefield.
    public required SceneObject progress;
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
        progress.Place!.Offset = progress.Place.Offset with { X = CommandHud.instance?.IsShopping() == true ? ShopShift : 0 };
        if (isTeleporting == isCurrentlyInTP)
            return;
        isCurrentlyInTP = isTeleporting;
        question.Text = Localization.Localize(isTeleporting ? "Cancel ?" : "Recall Now ?");
        message.Text = Localization.Localize(isTeleporting ? "Recalling..." : "Finding Safe Recall Spot...");
    }
}
