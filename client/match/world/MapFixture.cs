// Stands on the battlefield like a unit: before all that is further back.
public sealed class MapFixture : Component
{
    // Depth by which it stands further back than its foot says.
    public float zOffset;

    protected override void Created() => UpdateSortingOrder();

    // After it was moved.
    public void UpdateSortingOrder() =>
        Owner.Position = Owner.Position with { Z = Owner.Y * Game.Z_LAYERING_MULTIPLICATION_FACTOR + zOffset };
}
