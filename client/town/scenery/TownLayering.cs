// Puts a thing on its depth in the street: who stands further down the screen covers who stands behind.
public sealed class TownLayering : Component
{
    // Depth for each unit of height.
    const float Slant = 0.1f;

    public static float DepthAt(float y) => y * Slant;

    protected override void FirstStep() => Owner.Position = Owner.Position with { Z = DepthAt(Owner.Y) };
}
