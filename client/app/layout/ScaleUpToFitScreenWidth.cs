// Grows until it is as wide as its parent; it never gets smaller than it was drawn.
public sealed class ScaleUpToFitScreenWidth : Component
{
    protected override void Step()
    {
        float scale = MathF.Max(1, Owner.Parent!.Size.X / Owner.Size.X);
        if (Owner.LocalScale.X != scale)
            Owner.LocalScale = new(scale);
    }
}
