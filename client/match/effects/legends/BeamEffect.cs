// A beam between two units. It extends from the source and, when it ends, retracts into the target.
public abstract class BeamEffect : Effect
{
    // In front of both units.
    const float Depth = -1;

    // The fraction of the distance that its ends travel per second.
    protected abstract float Speed { get; }

    public required Line lineRenderer;

    // The particles at the source and at the target.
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
        sourceUnitId = data.Int("f");
        targetUnitId = data.Int("t");
        grown = 0;
        retracted = 0;
        isConnected = false;
        isEnding = false;
        base.Init(data);
    }

    protected Unit? Source => Game.FindUnit(sourceUnitId);

    public override void Remove() => isEnding = true;

    // The server sends no updates for units out of sight, so the beam ends when either unit is gone.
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
        lineRenderer.Owner.Active = isShown;
        startParticles.Active = isShown && !isEnding;
        impactParticles.Active = isShown;
        Vector2 start = Vector2.Lerp(from, to, retracted),
            end = Vector2.Lerp(from, to, grown);
        lineRenderer.SetPoint(0, start);
        lineRenderer.SetPoint(1, end);
        startParticles.LocalPosition = new(start, 0);
        impactParticles.LocalPosition = new(end, 0);
    }

    // Called when the beam has fully retracted.
    protected virtual void End() => ObjectPoolable.RemoveAfter(this, 0);
}
