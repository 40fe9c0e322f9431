// A beam between two units, given by their ids. It stays attached to both.
public abstract class BeamEffect : Effect
{
    const float InFront = 1;

    public required Line lineRenderer;

    // The particles at the source and at the target.
    public required SceneObject startParticles,
        impactParticles;

    public abstract SoundSource[] Sounds { get; }

    int sourceUnitId,
        targetUnitId;

    // From the source's weapon to the target.
    Vector2 way;

    // Null also while they can't hold the beam: the server ends it only with the next blow or the next healing.
    protected Unit? Source => Game.FindUnit(sourceUnitId) is { isDead: false } source && !source.IsStunned() ? source : null;
    protected Unit? Target => Game.FindUnit(targetUnitId) is { isDead: false } target ? target : null;

    public override void Init(Fields data)
    {
        sourceUnitId = data.Int("f");
        targetUnitId = data.Int("t");
        base.Init(data);
    }

    protected void Connect(Unit source, Unit target)
    {
        var from = source.GetWeaponLaunchPoint().AsVector2();
        way = target.Owner.Position.AsVector2() + new Vector2(0, target.projectileTargetHeight) - from;
        Owner.Position = new(from, DepthBetween(source, target));
    }

    // In front of both units.
    protected virtual float DepthBetween(Unit source, Unit target) => MathF.Min(source.Owner.Position.Z, target.Owner.Position.Z) - InFront;

    // Draws the part between two shares of the way.
    protected void Draw(float start, float end)
    {
        lineRenderer.SetPoint(0, way * start);
        lineRenderer.SetPoint(1, way * end);
        startParticles.LocalPosition = new(way * start, 0);
        impactParticles.LocalPosition = new(way * end, 0);
    }
}
