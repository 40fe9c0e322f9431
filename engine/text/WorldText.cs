namespace Engine;

/// <summary>Text in the world, for damage numbers and names. <c>Block.Align</c> aligns it to the object's position.</summary>
public sealed class WorldText : Drawable
{
    /// <summary>Sizes are game units here.</summary>
    public TextBlock Block { get; } = new() { Size = 0.3f, Align = TextAlign.Center };

    public override Box Bounds
    {
        get
        {
            float edge = Block.Outline + Block.OutlineDrop,
                height = Block.Measured.Y + 2 * edge;
            return new Box(Left - edge, -height / 2, Width + 2 * edge, height).Placed(Owner.Matrix);
        }
    }

    float Width => Block.Width ?? Block.Measured.X;
    float Left => -Width * (int)Block.Align / 2;

    protected internal override void Draw(Painter painter) =>
        Block.Draw(painter, Matrix4x4.CreateTranslation(Left, Block.Measured.Y / 2, 0) * Owner.Matrix, Color.White);
}
