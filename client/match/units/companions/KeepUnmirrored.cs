// Keeps its object unmirrored when the unit turns around.
sealed class KeepUnmirrored : Component
{
    protected override void Step()
    {
        var size = Owner.LocalScale;
        Owner.LocalScale = size with { X = MathF.CopySign(size.X, Owner.Parent!.LocalScale.X) };
    }
}
