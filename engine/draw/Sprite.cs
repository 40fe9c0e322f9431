namespace Engine;

/// A picture in the world. Its origin lies on the object's place.
public sealed class Sprite : Drawable
{
    Picture? picture;

    public Sprite() { }

    public Sprite(Picture picture) => this.picture = picture;

    public Picture? Picture
    {
        get => picture;
        set => picture = value;
    }

    public Color Color { get; set; } = Color.White;
    public bool IsMirrored { get; set; }
    public Material? Material { get; set; }

    /// Drawing units that make one game unit.
    public float UnitsPerUnit { get; set; } = 100;

    public override Box Bounds
    {
        get
        {
            if (picture == null)
                return default;
            ref readonly var at = ref Owner.Matrix;
            // the corner farthest from the origin in any turn
            var reach = Vector2.Max(Vector2.Abs(picture.Box.Min), Vector2.Abs(picture.Box.Max)) / UnitsPerUnit;
            var half = new Vector2(
                MathF.Abs(at.M11) * reach.X + MathF.Abs(at.M21) * reach.Y,
                MathF.Abs(at.M12) * reach.X + MathF.Abs(at.M22) * reach.Y
            );
            return new(new Vector2(at.M41, at.M42) - half, half * 2);
        }
    }

    protected internal override void Draw(Painter painter)
    {
        if (picture == null)
            return;
        painter.Material = Material;
        float unit = 1 / UnitsPerUnit;
        if (IsMirrored)
            painter.Picture(picture, Matrix4x4.CreateScale(-1, 1, 1) * Owner.Matrix, unit, Color);
        else
            painter.Picture(picture, Owner.Matrix, unit, Color);
        painter.Material = null;
    }
}
