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
            var edge = new Vector2(Block.Outline + Block.OutlineDrop);
            return new Box(new Vector2(Left, -Block.Measured.Y / 2) - edge, new Vector2(Width, Block.Measured.Y) + 2 * edge).Placed(Owner.Matrix);
        }
    }

    float Width => Block.Width ?? Block.Measured.X;
    float Left => -Width * (int)Block.Align / 2;

    protected internal override void Draw(Painter painter) =>
        Block.Draw(painter, Matrix4x4.CreateTranslation(Left, Block.Measured.Y / 2, 0) * Owner.Matrix, Color.White);
}
