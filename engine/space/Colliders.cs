namespace Engine;

/// <summary>Questions to all colliders in the world, or to those of one layer.</summary>
public static class Colliders
{
    internal static readonly List<Collider> Running = [];

    public static Collider? At(Vector2 point, string? layer = null)
    {
        foreach (var collider in Running)
            if (IsMeant(collider, layer) && collider.Contains(point))
                return collider;
        return null;
    }

    /// <summary>Adds all at this point to the list.</summary>
    public static void At(Vector2 point, List<Collider> found, string? layer = null)
    {
        foreach (var collider in Running)
            if (IsMeant(collider, layer) && collider.Contains(point))
                found.Add(collider);
    }

    /// <summary>The nearest that a ray meets. One in which it starts counts at distance 0, or not at all.</summary>
    public static RayHit? Ray(Vector2 from, Vector2 direction, float length, string? layer = null, bool meetsStart = true)
    {
        RayHit? nearest = null;
        var way = direction.Unit * length;
        foreach (var collider in Running)
        {
            if (!IsMeant(collider, layer))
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

    static bool IsMeant(Collider collider, string? layer) => layer == null || collider.Layer == layer;
}
