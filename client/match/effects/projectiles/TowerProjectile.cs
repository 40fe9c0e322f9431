// The bolt of a tower. It leaves rings in the air.
public sealed class TowerProjectile(string art) : SideProjectile(art)
{
    const float InFrontOfBolt = 0.01f;

    static readonly Gradient allyCircleTrail = Glow("#D5F2FF", SideTint.Own),
        enemyCircleTrail = Glow("#FFE0D6", SideTint.Enemy);

    public required Particles circleTrail;

    public override void Init(in FlightPlan plan, Fields? data = null)
    {
        // Must run first, because it sets isAlly for this flight; a pooled bolt may last have
        // flown for the other team.
        base.Init(plan, data);
        circleTrail.Colors = isAlly ? allyCircleTrail : enemyCircleTrail;
    }

    /// <summary>
    /// Ignores the unit, so the hit appears wherever the bolt ended, with a smaller Z to draw in
    /// front of it.
    /// </summary>
    protected override void PlaceHit(SceneObject effect, Unit? unit) => effect.Position = Owner.Position - new Vector3(0, 0, InFrontOfBolt);
}
