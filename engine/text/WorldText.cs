namespace Engine;

/// Text in the world, for damage numbers and names. It stands to the right of its place, round it or to the left, by its `Align`.
public sealed class WorldText : Drawable
{
    /// Sizes are game units here.
    public TextBlock Block { get; } = new() { Size = 0.3f, Align = TextAlign.Center };

    public override Box Bounds
    {
        get
        {
            ref readonly var at = ref Owner.Matrix;
            var reach = Block.Measured + new Vector2(Block.Outline);
            var half = new Vector2(
                MathF.Abs(at.M11) * reach.X + MathF.Abs(at.M21) * reach.Y,
                MathF.Abs(at.M12) * reach.X + MathF.Abs(at.M22) * reach.Y
            );
            return new(new Vector2(at.M41, at.M42) - half, half * 2);
        }
    }

    protected internal override void Draw(Painter painter)
    {
        var size = Block.Measured;
        float left = -(Block.Width ?? size.X) * (int)Block.Align / 2;
        Block.Draw(painter, Matrix4x4.CreateTranslation(left, size.Y / 2, 0) * Owner.Matrix, Color.White);
    }
}
