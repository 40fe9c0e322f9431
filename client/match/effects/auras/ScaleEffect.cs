// Shows a status effect on a unit. When it is removed, the particles already emitted play to their end.
public sealed class ScaleEffect : Effect
{
    const float LingerTime = 1,
        LegendHeight = 2.3f;

    public required Particles[] ps;

    // Scales it to the unit's height. Unscaled, the art fits a legend.
    public bool fitsUnit;

    public override void Init(Fields data)
    {
        if (fitsUnit && unit != null)
            Owner.LocalScale = new(unit.Height / LegendHeight);
    }

    public override void Remove()
    {
        foreach (var cloud in ps)
            cloud.Stop();
        ObjectPoolable.RemoveAfter(this, LingerTime);
    }
}
