/// A ring on the ground round a unit, as large as the range of its spell.
public class SpellRangeIndicator : Component
{
    /// Behind the units near it.
    const float Depth = 5;

    Unit? unitToFollow;

    public bool IsOn() => Owner.IsActive;

    public Color Color
    {
        get => Owner.Find<Sprite>()!.Color;
        set => Owner.Find<Sprite>()!.Color = value;
    }

    public void TurnOn(Unit unit, float range)
    {
        unitToFollow = unit;
        Owner.Active = true;
        Owner.Find<DisplayRadiusToEclipse>()!.SetNewSize(range);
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
