/// From a healer's staff to whom she heals.
public sealed class HealBeamEffect : BeamEffect
{
    protected override float Speed => 3;

    protected override void Connect(Unit source, Unit target)
    {
        base.Connect(source, target);
        (source as Priestess)?.healTarget = target;
    }
}
