// Scenery, or a part of a unit, that is depth-sorted like a unit.
public sealed class MapFixture : Component
{
    // Added to its depth to draw it further back.
    public float zOffset;

    Vector3 previousPosition;
    float previousOffSet;

    protected override void Created() => UpdateSortingOrder();

    // It may have been placed only after its creation.
    protected override void FirstStep() => UpdateSortingOrder();

    // Call after moving it; units do so for their own parts.
    public void UpdateSortingOrder()
    {
        var place = Owner.Position;
        if (place == previousPosition && zOffset == previousOffSet)
            return;
        Owner.Position = previousPosition = place with { Z = place.Y * Game.Z_LAYERING_MULTIPLICATION_FACTOR + zOffset };
        previousOffSet = zOffset;
    }
}
