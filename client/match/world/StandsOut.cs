// Trees, rocks and towers in front of this object turn translucent, as for a fighting unit. For totems, which are not units.
sealed class StandsOut : Component
{
    public static readonly List<StandsOut> All = [];

    protected override void Activated() => All.Add(this);

    protected override void Deactivated() => All.Remove(this);
}
