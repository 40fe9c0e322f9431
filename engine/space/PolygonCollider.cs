namespace Engine;

/// <summary>A collider with a polygonal outline.</summary>
public sealed class PolygonCollider : Collider
{
    Vector2[] points = [];

    /// <summary>Its corners in order, in the object's own space.</summary>
    public IReadOnlyList<Vector2> Points
    {
        get => points;
        set
        {
            points = [.. value];
            ShapeChanged();
        }
    }

    protected override Box ShapeBounds => Polygons.Bounds(points);

    protected override bool ShapeContains(Vector2 point) => Polygons.Contains(points, point);

    protected override bool ShapeCrosses(Vector2 from, Vector2 way, out float share, out Vector2 normal) =>
        Polygons.Crosses(points, from, way, out share, out normal);
}
