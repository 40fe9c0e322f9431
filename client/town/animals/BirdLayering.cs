// Keeps a bird that never lands in front of everything in the street.
public sealed class BirdLayering : Component
{
    const float FlightDepth = 6;

    protected override void LateStep() => TownLayering.SetDepth(Owner, Owner.Y - FlightDepth);
}
