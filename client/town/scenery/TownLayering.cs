// Sets an object's depth from its y, so that objects lower on the screen are drawn in front.
public sealed class TownLayering : Component
{
    // Depth per unit of y.
    const float Slant = 0.1f;

    protected override void FirstStep() => SetDepth(Owner, Owner.Y);

    // As if it stood at `y`.
    public static void SetDepth(SceneObject thing, float y)
    {
        float depth = y * Slant;
        if (thing.Position.Z != depth)
            thing.Position = thing.Position with { Z = depth };
    }
}
