namespace Engine;

/// <summary>Point and ray queries against all active colliders.</summary>
public static class Colliders
{
    internal static readonly List<PolygonCollider> Running = [];

    public static PolygonCollider? At(Vector2 point)
    {
        foreach (var collider in Running)
            if (collider.Contains(point))
                return collider;
        return null;
    }

    /// <summary>The outlines of all colliders that reach into a box, this much wider.</summary>
    public static IEnumerable<Vector2[]> Around(Vector2 low, Vector2 high, float wider) =>
        Running.Where(collider => collider.IsNear(low, high)).Select(collider => collider.Outline(wider));

    /// <summary>The nearest hit of a ray, among the colliders of one layer if that is given. A collider around the start is a hit at distance 0.</summary>
    public static RayHit? Ray(Vector2 from, Vector2 direction, float length, string? layer = null)
    {
        RayHit? nearest = null;
        var way = direction.Unit * length;
        var (low, high) = (Vector2.Min(from, from + way), Vector2.Max(from, from + way));
        foreach (var collider in Running)
        {
            if (!collider.IsNear(low, high) || layer != null && collider.Layer != layer)
                continue;
            if (collider.Contains(from))
                return new(collider, from, -direction.Unit, 0);
            if (collider.Crosses(from, way, out float share, out var normal) && !(share * length >= nearest?.Distance))
                nearest = new(collider, from + way * share, normal, share * length);
        }
        return nearest;
    }
}
