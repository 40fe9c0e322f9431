/// Something that stands on the battlefield: in front of what is behind it, by its own place and an offset.
public sealed class MapFixture : Component
{
    public float zOffset;

    protected override void Created()
    {
        var place = Owner.Position;
        Owner.Position = place with { Z = place.Y * Game.Z_LAYERING_MULTIPLICATION_FACTOR + zOffset };
    }
}
