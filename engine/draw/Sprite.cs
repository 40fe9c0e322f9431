namespace Engine;

/// <summary>A picture in the world, with its origin at the object's position.</summary>
public sealed class Sprite : Drawable
{
    public Sprite() { }

    public Sprite(Picture picture) => Picture = picture;

    public Picture? Picture { get; set; }
    public Color Color { get; set; } = Color.White;
    public bool IsMirrored { get; set; }
    public Material? Material { get; set; }

    /// <summary>Drawing units that make one game unit.</summary>
    public float UnitsPerUnit { get; set; } = 100;

    public override Box Bounds => Picture == null ? default : (Picture.Box * (1 / UnitsPerUnit)).Placed(Place);

    Matrix4x4 Place => IsMirrored ? Matrix4x4.CreateScale(-1, 1, 1) * Owner.Matrix : Owner.Matrix;

    protected internal override void Draw(Painter painter)
    {
        if (Picture == null)
            return;
        painter.Material = Material;
        painter.Picture(Picture, Place, 1 / UnitsPerUnit, Color);
        painter.Material = null;
    }
}
