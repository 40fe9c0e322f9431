namespace Engine;

/// <summary>Point and ray queries against all active colliders, or those of one layer.</summary>
public static class Colliders
{
    internal static readonly List<Collider> Running = [];

    public static Collider? At(Vector2 point, string? layer = null)
    {
        foreach (var collider in Running)
            if (IsInLayer(collider, layer) && collider.Contains(point))
                return collider;
        return null;
    }

    /// <summary>Adds all at this point to the list.</summary>
    public static void At(Vector2 point, List<Collider> found, string? layer = null)
    {
        foreach (var collider in Running)
            if (IsInLayer(collider, layer) && collider.Contains(point))
                found.Add(collider);
    }

    /// <summary>The nearest hit of a ray. A collider around the start is a hit at distance 0 if <c>meetsStart</c>, else ignored.</summary>
    public static RayHit? Ray(Vector2 from, Vector2 direction, float length, string? layer = null, bool meetsStart = true)
    {
        RayHit? nearest = null;
        var way = direction.Unit * length;
        foreach (var collider in Running)
        {
            if (!IsInLayer(collider, layer))
                continue;
            if (collider.Contains(from))
            {
                if (meetsStart)
                    return new(collider, from, -direction.Unit, 0);
            }
            else if (collider.Crosses(from, way, out float share, out var normal) && !(share * length >= nearest?.Distance))
                nearest = new(collider, from + way * share, normal, share * length);
        }
        return nearest;
    }

    static bool IsInLayer(Collider collider, string? layer) => layer == null || collider.Layer == layer;
}
