/// Shoots at whoever comes near, and lies in ruins when it falls.
public class Tower : Building
{
    const int TOWER_COLLIDER_POINTS = 8;

    /// The server's id of the unit that it shoots at, -1 for none.
    public int currentTarget = -1;

    /// Height of the crystal from which it shoots.
    public required float crystalHeight;

    /// From the crystal to the target.
    public required Line targetLineRenderer;

    public AttackRadiusDisplay? radius;

    protected override void FirstStep()
    {
        base.FirstStep();
        if (colliderRadius > 0)
            Owner.Add(new PolygonCollider { Points = [.. Enumerable.Range(0, TOWER_COLLIDER_POINTS).Select(Corner)] });
        attackRange = Tuner.GetUnitParameter("tower", "attackRange").Number;
        radius?.SetUp(this, attackRange);
    }

    Vector2 Corner(int number)
    {
        var (sin, cos) = MathF.SinCos(number * MathF.Tau / TOWER_COLLIDER_POINTS);
        return new Vector2(cos, sin * Game.TOWER_SHAPE_RATIO) * colliderRadius;
    }

    /// Those nearer to the core are lower and broader.
    public void InitTower(string? modifier)
    {
        if (modifier == "Back")
            (look, crystalHeight) = ("tower-back", 2.66f);
    }

    public override Vector3 GetWeaponLaunchPoint() => Owner.Position + new Vector3(0, crystalHeight, 0);

    protected override void Step()
    {
        base.Step();
        Aim();
    }

    public void SetTarget(int target)
    {
        currentTarget = target;
        radius?.SwapTargets(Game.FindUnit(currentTarget));
    }

    protected virtual void Aim()
    {
        var target = UserInterface.instance?.isHidingTowerTargetIndicator == true ? null : Game.FindUnit(currentTarget);
        targetLineRenderer.Owner.Active = target != null;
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
        SoundManager.PlayRandomSound("tower-explosion-1", Owner.Position, 1, false, 128, SoundManager.MIXER_GROUP.DEFAULT, true);
        TowerRuin.Place(Owner.Position, picture.Picture!);
        Owner.DestroyNow();
    }
}
