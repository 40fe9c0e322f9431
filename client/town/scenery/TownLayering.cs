// Sets an object's depth from its y, so that objects lower on the screen are drawn in front.
public sealed class TownLayering : Component
{
    // Depth per unit of y.
    const float Slant = 0.1f;

    public static float DepthAt(float y) => y * Slant;

    protected override void FirstStep() => Owner.Position = Owner.Position with { Z = DepthAt(Owner.Y) };
}
