// A part of the HUD that hides what happens behind it. The camera keeps fights clear of all these parts as well as it can.
class CoversFight : Component
{
    // The parts that are active now.
    public static readonly List<CoversFight> All = [];

    // In screen pixels.
    public Box Area => Owner.Rect.Placed(Owner.Matrix);

    protected override void Activated() => All.Add(this);

    protected override void Deactivated() => All.Remove(this);
}
