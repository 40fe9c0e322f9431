// Scales an element up to its parent's width, but never below 1.
public sealed class ScaleUpToFitScreenWidth : Component
{
    protected override void Step()
    {
        float scale = MathF.Max(1, Owner.Parent!.Size.X / Owner.Size.X);
        if (Owner.LocalScale.X != scale)
            Owner.LocalScale = new(scale);
    }
}
