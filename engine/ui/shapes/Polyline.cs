/*
 * Keeps a line's points in the element's own space and, at each draw, transforms them to world
 * space and hands them to Ribbon as one band.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A line through points of the element's own space.</summary>
public sealed class Polyline : Shape
{
    readonly List<Vector2> points = [];
    readonly List<Ribbon.Point> band = [];

    public float Width { get; set; } = 2;

    public IReadOnlyList<Vector2> Points => points;

    public void SetPoints(params ReadOnlySpan<Vector2> all)
    {
        points.Clear();
        points.AddRange(all);
    }

    protected internal override void Draw(Painter painter)
    {
        ref readonly var place = ref Owner.Matrix;
        // Ribbon gets world-space points, so the width must be scaled as well.
        float width = Width * new Vector2(place.M11, place.M12).Length();
        band.Clear();
        foreach (var point in points)
            band.Add(new(Vector2.Transform(point, place), width, Color.Pack()));
        // The span views the list's own storage, so the band must not change size during this
        // call.
        Ribbon.Draw(painter, Atlas.Interface.Stroke, CollectionsMarshal.AsSpan(band));
    }
}
