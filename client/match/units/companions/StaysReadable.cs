// Is not mirrored when its unit turns round.
sealed class StaysReadable : Component
{
    protected override void Step()
    {
        var size = Owner.LocalScale;
        Owner.LocalScale = size with { X = MathF.CopySign(size.X, Owner.Parent!.LocalScale.X) };
    }
}
