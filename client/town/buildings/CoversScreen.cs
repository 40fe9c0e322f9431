// Makes a picture as large as it takes to leave no free edge.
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
