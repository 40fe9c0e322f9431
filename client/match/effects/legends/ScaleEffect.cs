// Shows what a unit is under. What has been born by its end finishes its life.
public sealed class ScaleEffect : Effect
{
    const float Afterglow = 1,
        LegendHeight = 2.3f;

    public required Particles[] ps;

    // Larger on large units. Its pictures are made for a legend.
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
        ObjectPoolable.RemoveAfter(this, Afterglow);
    }
}
