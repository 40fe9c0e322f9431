// A tower. It shows a line to its target and leaves a ruin when destroyed.
public class Tower : Building
{
    // The server's id of the unit that it shoots at, -1 for none.
    public int currentTarget = -1;

    // Height of the crystal from which it shoots.
    public required float crystalHeight;

    // From the crystal to the target.
    public required Line targetLineRenderer;

    public AttackRadiusDisplay? radius;

    // The alternative shape for towers near the core.
    public (string Look, float CrystalHeight)? back;

    // The picture of its ruin; null for none.
    public string? brokenBase;

    protected override void FirstStep()
    {
        base.FirstStep();
        attackRange = Tuner.GetUnitParameter("tower", "attackRange").Number;
        radius?.SetUp(this, attackRange);
        var color = isOwnedByUser ? SideTint.Own : SideTint.Enemy;
        targetLineRenderer.StartColor = color.Fade(0.4f);
        targetLineRenderer.EndColor = color;
    }

    // Towers near the core are lower and broader.
    public void InitTower(string? modifier)
    {
        if (modifier == "Back" && back is { } shape)
            (look, crystalHeight) = shape;
    }

    public override Vector3 GetWeaponLaunchPoint() => Owner.Position + new Vector3(0, crystalHeight, 0);

    protected override void Step()
    {
        base.Step();
        Aim();
    }

    // A cage hides its bar until somebody damages it.
    protected override bool ShowsHealthBar => base.ShowsHealthBar && (unitClass != "goblinCage" || health != maxHealth);

    public virtual void SetTarget(int target)
    {
        currentTarget = target;
        radius?.SwapTargets(Game.FindUnit(currentTarget));
    }

    protected virtual void Aim()
    {
        var target = UserInterface.instance?.isHidingTowerTargetIndicator == true ? null : Game.FindUnit(currentTarget);
        targetLineRenderer.Owner.Active = target is { isDead: false };
        if (target == null)
            return;
        var way = target.Owner.Position - Owner.Position;
        targetLineRenderer.SetPoint(0, new(0, crystalHeight));
        targetLineRenderer.SetPoint(1, new(way.X, way.Y + target.projectileTargetHeight));
    }

    public override void Death()
    {
        UnHighlight();
        isDead = true;
        SoundManager.PlayRandomSound("tower-explosion-1", Owner.Position);
        PlaceBrokenBase();
        Owner.DestroyNow();
    }

    public void PlaceBrokenBase()
    {
        if (brokenBase != null)
            TowerRuin.Place(Owner.Position, picture.Picture, BattlefieldMap.PictureOf(brokenBase));
    }
}
