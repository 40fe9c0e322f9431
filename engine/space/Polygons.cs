/*
 * Provides the polygon arithmetic behind PolygonCollider: bounds, point test, widening and segment
 * crossing. The methods keep no state and leave their input unchanged. Corners form a closed ring,
 * so each loop also covers the side from the last corner to the first.
 */
namespace Engine;

// Geometry of closed polygons.
static class Polygons
{
    public static Box Bounds(ReadOnlySpan<Vector2> corners)
    {
        if (corners.IsEmpty)
            return default;
        var (low, high) = (corners[0], corners[0]);
        foreach (var corner in corners)
            (low, high) = (Vector2.Min(low, corner), Vector2.Max(high, corner));
        return new(low, high - low);
    }

    public static bool Contains(ReadOnlySpan<Vector2> corners, Vector2 point)
    {
        bool isInside = false;
        for (int i = 0, last = corners.Length - 1; i < corners.Length; last = i++)
        {
            var (a, b) = (corners[i], corners[last]);
            // Counts the sides to the right of the point; an odd number means inside. Comparing
            // with > on both ends counts a corner shared by two sides once, and skips level sides,
            // which would divide by zero.
            if (a.Y > point.Y != b.Y > point.Y && point.X < a.X + (b.X - a.X) * (point.Y - a.Y) / (b.Y - a.Y))
                isInside = !isInside;
        }
        return isInside;
    }

    // Moves all sides outwards by this much. Only the point of a sharp corner comes closer to the old one.
    public static Vector2[] Widened(Vector2[] corners, float outwards)
    {
        const float sharp = 0.4f;
        float area = 0;
        for (int i = 0, last = corners.Length - 1; i < corners.Length; last = i++)
            area += Vector2.Cross(corners[last], corners[i]);
        var widened = new Vector2[corners.Length];
        for (int i = 0; i < corners.Length; i++)
        {
            Vector2 corner = corners[i],
                side = (corners[(i + 1) % corners.Length] - corner).Unit,
                along = ((corner - corners[(i + corners.Length - 1) % corners.Length]).Unit + side).Unit;
            // Dividing by the dot product moves the sides, not the corner, by `outwards`: at a
            // right angle it is 0.707, so the corner moves 1.414 times as far. `sharp` caps this
            // at 2.5 times. The sign of the area makes it outwards for either winding.
            widened[i] =
                corner + new Vector2(along.Y, -along.X) * (MathF.Sign(area) * outwards / MathF.Max(sharp, Vector2.Dot(along, side)));
        }
        return widened;
    }

    // The first crossing of a segment with the polygon: how far along it lies (0 to 1) and the normal of the side crossed.
    public static bool Crosses(ReadOnlySpan<Vector2> corners, Vector2 from, Vector2 way, out float share, out Vector2 normal)
    {
        share = float.PositiveInfinity;
        normal = default;
        for (int i = 0, last = corners.Length - 1; i < corners.Length; last = i++)
        {
            var side = corners[i] - corners[last];
            float slant = Vector2.Cross(way, side);
            // Parallel sides, and those without length, have no single crossing.
            if (slant == 0)
                continue;
            var start = corners[last] - from;
            // Solves from + way · along = corners[last] + side · onSide. For way (4, 0) from the
            // origin and a side from (1, −1) to (1, 1), slant is 8, along 2 / 8 and onSide 4 / 8.
            float along = Vector2.Cross(start, side) / slant,
                onSide = Vector2.Cross(start, way) / slant;
            if (along >= 0 && along <= 1 && along < share && onSide is >= 0 and <= 1)
            {
                share = along;
                // Neither of unit length nor turned towards the ray; PolygonCollider does both.
                normal = new(-side.Y, side.X);
            }
        }
        return share <= 1;
    }
}
