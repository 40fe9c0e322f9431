/*
 * Turns a line of points into one quad per segment, with the texture stretched from the first
 * point to the last. Draw hands each point's side vector on to the next quad, so that neighbours
 * share an edge without a gap. SideAt derives that vector from the segments before and after the
 * point, and Corner scales it by half the point's width.
 */
namespace Engine;

// Draws a strip of quads along points, each with its own width and colour.
static class Ribbon
{
    public readonly record struct Point(Vector2 Position, float Width, uint Color);

    public static void Draw(Painter painter, Raster look, ReadOnlySpan<Point> points)
    {
        if (points.Length < 2)
            return;
        painter.Area = look.Spots;
        var side = SideAt(points, 0);
        for (int i = 1; i < points.Length; i++)
        {
            var nextSide = SideAt(points, i);
            var corners = painter.Quad(look.Texture);
            Corner(ref corners[0], points[i - 1], side, look, (i - 1f) / (points.Length - 1), look.Spots.Bottom);
            Corner(ref corners[1], points[i - 1], -side, look, (i - 1f) / (points.Length - 1), look.Spots.Top);
            Corner(ref corners[2], points[i], -nextSide, look, (float)i / (points.Length - 1), look.Spots.Top);
            Corner(ref corners[3], points[i], nextSide, look, (float)i / (points.Length - 1), look.Spots.Bottom);
            side = nextSide;
        }
    }

    static void Corner(ref Vertex vertex, in Point point, Vector2 side, Raster look, float along, float across)
    {
        vertex.Position = point.Position + side * (point.Width / 2);
        vertex.Spot = new(look.Spots.Left + look.Spots.Width * along, across);
        vertex.Color = point.Color;
    }

    // The left normal at a point, lengthened at bends (up to a limit) so that the strip keeps its width.
    static Vector2 SideAt(ReadOnlySpan<Point> points, int i)
    {
        var before = i == 0 ? Vector2.Zero : Left(points[i].Position - points[i - 1].Position);
        var after = i == points.Length - 1 ? Vector2.Zero : Left(points[i + 1].Position - points[i].Position);
        var side = before + after;
        // The normals cancel out where the path turns straight back, and normalizing a zero sum
        // would give NaN.
        if (side.LengthSquared() < 1e-6f)
            return after;
        side = Vector2.Normalize(side);
        // At a right angle the cosine is 0.71 and the side 1.41 long; the floor of 0.5 limits
        // sharper bends to a length of 2.
        float cosine = MathF.Max(Vector2.Dot(side, after == Vector2.Zero ? before : after), 0.5f);
        return side / cosine;
    }

    /// <summary>
    /// Points that coincide give zero, so SideAt goes by the other segment alone.
    /// </summary>
    static Vector2 Left(Vector2 way) => way.LengthSquared() < 1e-12f ? Vector2.Zero : Vector2.Normalize(new(-way.Y, way.X));
}
