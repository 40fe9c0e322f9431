// Scales a picture to cover its parent completely.
sealed class CoversScreen : Component
{
    protected override void Activated() => Cover();

    protected override void LateStep() => Cover();

    void Cover()
    {
        var share = Owner.Parent!.Size / Owner.Size;
        float scale = MathF.Max(share.X, share.Y);
        if (Owner.LocalScale.X != scale)
            Owner.LocalScale = new(scale);
    }
}
