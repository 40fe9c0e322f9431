// Scenery that is depth-sorted like a unit.
public sealed class MapFixture : Component
{
    // Added to its depth to draw it further back.
    public float zOffset;

    protected override void Created() => UpdateSortingOrder();

    // Call after moving it.
    public void UpdateSortingOrder() =>
        Owner.Position = Owner.Position with { Z = Owner.Y * Game.Z_LAYERING_MULTIPLICATION_FACTOR + zOffset };
}
