namespace Engine;

/// <summary>A polygon for point and ray queries. It follows its object's transform.</summary>
public sealed class PolygonCollider : Component
{
    Vector2[] points = [];

    // cached until the object moves
    Matrix4x4 placed,
        toShape;
    Box bounds;

    /// <summary>Queries can be limited to one layer.</summary>
    public string Layer { get; set; } = "";

    /// <summary>Its corners in order, in the object's own space.</summary>
    public IReadOnlyList<Vector2> Points
    {
        get => points;
        set
        {
            points = [.. value];
            placed = default;
        }
    }

    protected internal override void Activated() => Colliders.Running.Add(this);

    protected internal override void Deactivated() => Colliders.Running.Remove(this);

    public bool Contains(Vector2 point)
    {
        Settle();
        return bounds.Contains(point) && Polygons.Contains(points, Vector2.Transform(point, toShape));
    }

    // Its corners in the world, each moved outwards.
    internal Vector2[] Outline(float outwards)
    {
        Vector2[] corners = [.. points.Select(point => Vector2.Transform(point, Owner.Matrix))];
        return Polygons.Widened(corners, outwards);
    }

    // Whether anything of it may lie in a box. Says quickly of most colliders that a ray misses them.
    internal bool IsNear(Vector2 low, Vector2 high)
    {
        Settle();
        return low.X <= bounds.Right && low.Y <= bounds.Top && high.X >= bounds.Left && high.Y >= bounds.Bottom;
    }

    // Finds the segment's first crossing of the outline: how far along it lies (0 to 1) and the normal there.
    internal bool Crosses(Vector2 from, Vector2 way, out float share, out Vector2 normal)
    {
        Settle();
        if (!Polygons.Crosses(points, Vector2.Transform(from, toShape), Vector2.TransformNormal(way, toShape), out share, out normal))
            return false;
        normal = Vector2.TransformNormal(normal, Matrix4x4.Transpose(toShape)).Unit;
        if (Vector2.Dot(normal, way) > 0)
            normal = -normal;
        return true;
    }

    void Settle()
    {
        ref readonly var now = ref Owner.Matrix;
        if (now == placed)
            return;
        placed = now;
        var shape = Polygons.Bounds(points);
        if (!Matrix4x4.Invert(now, out toShape))
            shape = new(float.NaN, float.NaN, 0, 0); // scaled to zero
        bounds = shape.Placed(now);
    }
}
