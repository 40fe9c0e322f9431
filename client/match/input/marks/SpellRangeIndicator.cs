// A ring on the ground around a unit that shows a spell's range.
public class SpellRangeIndicator : Component
{
    // Behind the units near it.
    const float Depth = 5;

    Unit? unitToFollow;

    protected Color currentColor => Owner.Find<Sprite>()!.Color;

    public void ChangeColor(Color color) => Owner.Find<Sprite>()!.Color = color;

    public void AdjustRange(float range) => Owner.Find<DisplayRadiusToEclipse>()!.SetNewSize(range);

    public void TurnOn(Unit unit)
    {
        unitToFollow = unit;
        Owner.Active = true;
        Step();
    }

    public void TurnOff() => Owner.Active = false;

    protected override void Step()
    {
        if (unitToFollow.Exists())
            Owner.Position = new(unitToFollow.position, unitToFollow.Owner.Position.Z + Depth);
        else
            TurnOff();
    }
}
