/*
 * Measures a chain of waypoints by the distance walked along it. At turns such a distance into a
 * place and WayOf does the reverse; both count from the first point for side 0 and from the last
 * for the other side.
 */
using System.Numerics;

namespace Quorvale.Battlefield;

// A path from core to core. Each side measures distances along it from its own end.
sealed class Lane
{
    readonly Vector2[] points;
    /// <summary>
    /// The distance from the first point to each point, never falling, which lets At search it in
    /// order.
    /// </summary>
    readonly float[] ways;

    public Lane(string name, Vector2[] points)
    {
        Name = name;
        this.points = points;
        ways = new float[points.Length];
        for (int i = 1; i < points.Length; i++)
            ways[i] = ways[i - 1] + Vector2.Distance(points[i - 1], points[i]);
    }

    public string Name { get; }

    public float Length => ways[^1];

    public Vector2 At(int side, float way)
    {
        // Clamping to Length makes the search below stop at the last point at the latest. With
        // ways 0, 10, 30, side 1 and way 5 become 25, which is 0.75 of the second stretch.
        way = Math.Clamp(side == 0 ? way : Length - way, 0, Length);
        int next = 1;
        while (ways[next] < way)
            next++;
        return Vector2.Lerp(points[next - 1], points[next], (way - ways[next - 1]) / (ways[next] - ways[next - 1]));
    }

    // The distance along the lane to the point that is nearest to a place.
    public float WayOf(int side, Vector2 place)
    {
        float best = float.MaxValue,
            way = 0;
        for (int i = 1; i < points.Length; i++)
        {
            Vector2 start = points[i - 1],
                along = points[i] - start;
            // The clamp keeps the nearest point on this stretch instead of on its endless line.
            float share = Math.Clamp(Vector2.Dot(place - start, along) / along.LengthSquared(), 0, 1);
            float away = Vector2.DistanceSquared(place, start + along * share);
            if (away < best)
                (best, way) = (away, ways[i - 1] + (ways[i] - ways[i - 1]) * share);
        }
        return side == 0 ? way : Length - way;
    }

    public float DistanceTo(Vector2 place) => Vector2.Distance(place, At(0, WayOf(0, place)));
}
