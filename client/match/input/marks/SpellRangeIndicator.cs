// A ring on the ground around a unit that shows a spell's range.
public class SpellRangeIndicator : Component
{
    // Behind the units near it.
    const float Depth = 5;

    public readonly DisplayRadiusToEclipse radi = new();

    public required Sprite rangeCircleRenderer;

    Unit? unitToFollow;

    /// <summary>
    /// Read back from the sprite, so the fade in RangeIndicator compounds from step to step.
    /// </summary>
    protected Color currentColor => rangeCircleRenderer.Color;

    public bool IsOn => Owner.Active;

    public void ChangeColor(Color color) => rangeCircleRenderer.Color = color;

    public void ChangeIndicator(Picture picture) => rangeCircleRenderer.Picture = picture;

    public void AdjustRange(float range) => radi.SetNewSize(range);

    /// <summary>
    /// The unit must be set before Step runs, because Step hides the ring again if there is no
    /// living object to follow. Calling Step here puts the ring in place at once.
    /// </summary>
    public void TurnOn(Unit unit)
    {
        unitToFollow = unit;
        Owner.Active = true;
        Step();
    }

    public void TurnOff() => Owner.Active = false;

    protected override void Step()
    {
        // Depth is added to the unit's own Z, so the ring keeps its distance behind that unit
        // wherever it walks.
        if (unitToFollow.Exists())
            Owner.Position = new(unitToFollow.position, unitToFollow.Owner.Position.Z + Depth);
        else
            TurnOff();
    }
}
