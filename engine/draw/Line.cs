/*
 * Keeps a list of points and draws them as a ribbon whose width and colour change from the first
 * to the last. Points stay in the object's space; Bounds and Draw each transform them with the
 * owner's matrix. Draw fills a reused buffer and hands it to Ribbon.Draw.
 */
namespace Engine;

/// <summary>A line through any number of points, with a width and a colour at each end.</summary>
public sealed class Line : Drawable
{
    readonly List<Vector2> points = [];
    Ribbon.Point[] band = [];

    public float StartWidth { get; set; } = 0.1f;
    public float EndWidth { get; set; } = 0.1f;
    public Color StartColor { get; set; } = Color.White;
    public Color EndColor { get; set; } = Color.White;

    /// <summary>Stretched along the whole line; null draws a solid line.</summary>
    public Picture? Picture { get; set; }
    public Material? Material { get; set; }

    /// <summary>In the object's own space.</summary>
    public IReadOnlyList<Vector2> Points => points;

    public void SetPoints(params ReadOnlySpan<Vector2> all)
    {
        points.Clear();
        points.AddRange(all);
    }

    public void SetPoint(int index, Vector2 place)
    {
        // Missing points get the same place: index 2 on an empty line makes three equal points.
        while (points.Count <= index)
            points.Add(place);
        points[index] = place;
    }

    public override Box Bounds
    {
        get
        {
            if (points.Count == 0)
                return default;
            Vector2 low = new(float.MaxValue),
                high = new(float.MinValue);
            foreach (var point in points)
            {
                var place = Vector2.Transform(point, Owner.Matrix);
                (low, high) = (Vector2.Min(low, place), Vector2.Max(high, place));
            }
            var reach = new Vector2(MathF.Max(StartWidth, EndWidth));
            return new(low - reach, high - low + 2 * reach);
        }
    }

    protected internal override void Draw(Painter painter)
    {
        if (points.Count < 2 || (Picture == null ? Atlas.Interface.Stroke : Picture.At(painter.View.PixelsPerUnit / 100)) is not { } look)
            return;
        // Doubled, so that a growing line seldom allocates; entries past the count are stale and
        // are sliced off below.
        if (band.Length < points.Count)
            band = new Ribbon.Point[points.Count * 2];
        for (int i = 0; i < points.Count; i++)
        {
            // By index, not by length: three points get 0, 0.5 and 1 however far apart. Two points
            // at least keep the divisor above zero.
            float share = (float)i / (points.Count - 1);
            band[i] = new(
                Vector2.Transform(points[i], Owner.Matrix),
                StartWidth + (EndWidth - StartWidth) * share,
                Color.Mix(StartColor, EndColor, share).Pack()
            );
        }
        painter.Material = Material;
        Ribbon.Draw(painter, look, band.AsSpan(0, points.Count));
        // The painter keeps its material, so later quads would take this one.
        painter.Material = null;
    }
}
