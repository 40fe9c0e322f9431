// The card of one of the player's legends: its health, who controls it and its target.
public class UnitCard : Component
{
    // For this many seconds of a match no legend is shown as dead, because they have not spawned yet.
    const float MatchStartTime = 10;

    public required Button selectUnitButton;
    public required Animator buttonClickRipple;
    public required HealthBarDisplay HealthBar;
    public required Image profilePicture,
        laneImage;
    public required Label LevelText,
        controlingUserText,
        timer;

    // The hint that another tap takes control of the selected legend.
    public required SceneObject controlHint;

    // The glow around the selected card.
    public required SceneObject highlight;
    public required Image border;
    public required Picture plainBorder,
        chosenBorder;

    // The remaining respawn time.
    public required Image respawnTimer;

    // The shop icon, and the overlay on it that shows the elapsed shopping time.
    public required SceneObject shopIndicator;
    public required Image shopCooldown;

    // The legend's target. A tap cancels the order.
    public required SceneObject objectivePanel;
    public required Image targetImage;

    // The unit's id; -1 without a legend.
    public int id = -1;

    Countdown countdown = null!;

    public bool IsUsed => Game.FindUnit(id) != null;

    public string Lane
    {
        get;
        set
        {
            field = value;
            var unit = Game.FindUnit(id);
            laneImage.Owner.Active = value != "" && unit != null;
            laneImage.Picture = unit?.GetCurrentLaneImage();
            laneImage.Owner.LocalScale = new(unit?.ShouldFlipLaneImage() == true ? -1 : 1, 1, 1);
        }
    } = "";

    protected override void Created() => countdown = new(timer);

    public void Show(int unit, string? unitClass)
    {
        id = unit;
        Lane = "";
        LevelText.Text = "1";
        profilePicture.Picture = Game.FindUnit(unit)?.Portrait ?? AssetCache.GetProfile(unitClass);
        Owner.Active = true;
        UpdateObjectiveInfo();
    }

    protected override void Step()
    {
        bool isChosen = UserInterface.instance?.selectedUnit?.id == id;
        highlight.Active = isChosen;
        border.Picture = isChosen ? chosenBorder : plainBorder;
        if (Game.FindUnit(id) is not { } unit)
            return;
        controlHint.Active = isChosen && !unit.isDead && !unit.IsBeingControlled() && !Game.IsSpectating();
        controlingUserText.Text = unit.ControllingUsername;
        controlingUserText.Owner.Parent!.Active = controlingUserText.Text != "";
        shopIndicator.Active = unit.shopTimeLeft > 0;
        shopCooldown.Share = 1 - unit.shopTimeLeft / unit.shopTimeTotal;
        bool isDead = IsDead(unit);
        timer.Owner.Active = isDead;
        profilePicture.Material = isDead ? FramedFace.Grey : null;
        if (!isDead)
        {
            if (!objectivePanel.Active)
                UpdateObjectiveInfo(); // an order outlives the legend, and its target may come into sight later
            return;
        }
        objectivePanel.Active = false;
        HealthBar.Set(0, isTween: false);
        countdown.Show(unit.timeTillRespawn - Time.Now);
    }

    static bool IsDead(Unit unit) => unit.isDead && Game.instance!.time > MatchStartTime;

    public void ShowRespawn(Unit unit) =>
        respawnTimer.Share = IsDead(unit) ? (unit.timeTillRespawn - Time.Now) / (unit.timeTillRespawn - unit.timeRespawned) : 0;

    public void UpdateObjectiveInfo()
    {
        var target = Game.FindUnit(id) is { } unit && unit.IsInObjective() && !Game.IsSpectating() ? unit.GetObjectiveTarget() : null;
        objectivePanel.Active = target != null;
        if (target != null)
            targetImage.Picture = HudProfileDisplay.GetUnitProfile(target);
    }

    public void CancelObjective()
    {
        Game.FindUnit(id)?.ObjectiveCommand(UserInterface.Commands.CancelObjective, 0);
        CommandWheel.instance?.CloseMenu();
        UpdateObjectiveInfo();
    }
}
