// Keeps a bird that never lands in front of everything in the street.
public sealed class BirdLayering : Component
{
    const float FlightDepth = 6;

    protected override void LateStep()
    {
        float depth = TownLayering.DepthAt(Owner.Y - FlightDepth);
        if (Owner.Position.Z != depth)
            Owner.Position = Owner.Position with { Z = depth };
    }
}
