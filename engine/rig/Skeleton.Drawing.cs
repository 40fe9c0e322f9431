namespace Engine;

/// <summary>How a figure is drawn: its shadow on the ground, the contours of all parts, then the parts.</summary>
public sealed partial class Skeleton
{
    readonly record struct Shape(Vector2 Corner, Vector2 Across, Vector2 Down, int Image, Color Color, bool HasContour);

    // Scratch buffer for the figure being drawn; the shadow comes first.
    static Shape[] shapes = new Shape[64];
    static int count;

    [NotCloned]
    RigSheet? sheet;

    /// <summary>The outline's colour; change it to highlight the figure.</summary>
    public Color Contour { get; set; } = "#2A1A33";

    /// <summary>The ellipse on the ground; <c>Color.Clear</c> for none.</summary>
    public Color Shadow { get; set; } = "#1B103059";

    /// <summary>Draws the figure; <c>place</c> transforms game units (y up, origin at the foot) into the view.</summary>
    /// <remarks>
    /// The colour tints all parts. Its alpha fades the figure as a whole, so parts don't show through each other. <c>motion</c> is
    /// applied after <c>place</c>.
    /// </remarks>
    public void Draw(Painter painter, in Matrix4x4 place, Color color, Matrix3x2? motion = null)
    {
        float stretch = MathF.Sqrt(place.M11 * place.M11 + place.M12 * place.M12);
        sheet = skin.At(painter.View.PixelsPerUnit * stretch) ?? sheet; // a new skin shows as soon as it is ready
        if (sheet is not { Raster.IsGone: false } || color.A <= 0)
            return;
        const float unit = 1 / RigModel.UnitsPerUnit;
        var toView = new Matrix3x2(place.M11 * unit, place.M12 * unit, -place.M21 * unit, -place.M22 * unit, place.M41, place.M42);
        Arrange(motion is { } more ? toView * more : toView, color with { A = 1 });
        if (color.A >= 1)
            Paint(painter, Vector2.Zero, 1);
        else if (FadeLayer.Begin(painter, Extent()) is { } layer)
        {
            Paint(painter, layer.Origin, layer.Scale);
            FadeLayer.End(painter, color.A);
        }
    }

    void Arrange(in Matrix3x2 toView, Color tint)
    {
        if (shapes.Length <= slots.Length)
            Array.Resize(ref shapes, slots.Length * 2);
        count = 0;
        Add(toView, sheet!.Images.Length - 1, Vector2.Zero, Shadow, false);
        for (int i = 0; i < slots.Length; i++)
        {
            var plan = Model.Slots[i];
            if (PartIn(i) >= 0 && ColorIn(i) is { A: > 0 } own)
                Add(Joint(plan.Bone) * toView, parts[i], plan.Pivot, own * slots[i].Color * tint, plan.HasContour);
        }
    }

    void Add(in Matrix3x2 place, int part, Vector2 pivot, Color color, bool hasContour)
    {
        ref readonly var image = ref sheet!.Images[part];
        var across = new Vector2(place.M11, place.M12) * image.Size.X;
        var down = new Vector2(place.M21, place.M22) * image.Size.Y;
        shapes[count++] = new(Vector2.Transform(image.Corner - pivot, place), across, down, part, color, hasContour);
    }

    static Box Extent()
    {
        Vector2 min = new(float.MaxValue),
            max = new(float.MinValue);
        foreach (ref readonly var shape in shapes.AsSpan(0, count))
        {
            var (a, b, c) = (shape.Corner + shape.Across, shape.Corner + shape.Down, shape.Corner + shape.Across + shape.Down);
            min = Vector2.Min(Vector2.Min(min, shape.Corner), Vector2.Min(Vector2.Min(a, b), c));
            max = Vector2.Max(Vector2.Max(max, shape.Corner), Vector2.Max(Vector2.Max(a, b), c));
        }
        return new(min, max - min);
    }

    void Paint(Painter painter, Vector2 origin, float scale)
    {
        var images = sheet!.Images;
        int texture = sheet.Raster.Texture;
        var all = shapes.AsSpan(0, count);
        Put(all[0], images[^1].Spots, Shadow);
        foreach (ref readonly var shape in all[1..])
            if (shape.HasContour)
                Put(shape, images[shape.Image].Contour, Contour.Fade(shape.Color.A));
        foreach (ref readonly var shape in all[1..])
            Put(shape, images[shape.Image].Spots, shape.Color);

        void Put(in Shape shape, in Box spots, Color color)
        {
            uint packed = color.Pack();
            if (packed == 0)
                return;
            var corner = (shape.Corner - origin) * scale;
            var across = shape.Across * scale;
            var down = shape.Down * scale;
            painter.Quad(texture, corner, corner + down, corner + across + down, corner + across, spots, packed);
        }
    }
}
