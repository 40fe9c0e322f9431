// A beam from one unit to another. It grows out of the one, and at its end runs into the other.
public abstract class BeamEffect : Effect
{
    // Before both units.
    const float Depth = -1;

    // Shares of the way that its ends make in a second.
    protected abstract float Speed { get; }

    public required Line lineRenderer;

    // Where it leaves and where it arrives.
    public required SceneObject startParticles,
        impactParticles;

    int sourceUnitId,
        targetUnitId;
    Vector2 from,
        to;
    float grown,
        retracted;
    bool isConnected,
        isEnding;

    public override void Init(Fields data)
    {
        (sourceUnitId, targetUnitId) = (data.Int("f"), data.Int("t"));
        (grown, retracted, isConnected, isEnding) = (0, 0, false, false);
        base.Init(data);
    }

    protected Unit? Source => Game.FindUnit(sourceUnitId);

    public override void Remove() => isEnding = true;

    // The server says nothing more of units that are out of sight, so their beam ends too.
    protected override void Step()
    {
        if (Source is { } source && Game.FindUnit(targetUnitId) is { } target)
            Connect(source, target);
        else
            isEnding = true;
        grown = MathF.Min(grown + Speed * Time.Step, 1);
        if (isEnding)
            retracted += Speed * Time.Step;
        Draw();
        if (retracted >= 1)
            End();
    }

    protected virtual void Connect(Unit source, Unit target)
    {
        isConnected = true;
        from = source.GetWeaponLaunchPoint().AsVector2();
        to = target.Owner.Position.AsVector2() + new Vector2(0, target.projectileTargetHeight);
        Owner.Position = new(0, 0, MathF.Min(source.Owner.Position.Z, target.Owner.Position.Z) + Depth);
    }

    void Draw()
    {
        bool isShown = isConnected && retracted < 1;
        (lineRenderer.Owner.Active, startParticles.Active, impactParticles.Active) = (isShown, isShown && !isEnding, isShown);
        Vector2 start = Vector2.Lerp(from, to, retracted),
            end = Vector2.Lerp(from, to, grown);
        lineRenderer.SetPoint(0, start);
        lineRenderer.SetPoint(1, end);
        startParticles.LocalPosition = new(start, 0);
        impactParticles.LocalPosition = new(end, 0);
    }

    // Both ends have met.
    protected virtual void End() => ObjectPoolable.RemoveAfter(this, 0);
}
