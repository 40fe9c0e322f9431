// Scales an element up to its parent's width. In a parent that is narrower than the element it keeps its last scale.
public sealed class ScaleUpToFitScreenWidth : Component
{
    float lastScaleSet = float.PositiveInfinity;

    protected override void Step()
    {
        float scale = Owner.Parent!.Size.X / Owner.Size.X;
        if (scale <= 1 || scale == lastScaleSet)
            return;
        Owner.LocalScale = new(scale);
        Log.Info($"Set scale {scale}");
        lastScaleSet = scale;
    }
}
