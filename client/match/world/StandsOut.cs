// What stands in front of it turns translucent, as in front of a fighting unit. For totems, which are no units.
sealed class StandsOut : Component
{
    public static readonly List<StandsOut> All = [];

    protected override void Activated() => All.Add(this);

    protected override void Deactivated() => All.Remove(this);
}
