namespace Engine;

// Shows a sector of a picture.
static class RadialFill
{
    // A negative share fills counter-clockwise.
    public static void Draw(Painter painter, Raster raster, in Matrix4x4 place, in Box box, in Box spots, uint color, float share)
    {
        var edge = EdgeAt(0);
        // in eighths, so that a corner is always the end of one
        for (float from = 0; from < MathF.Abs(share); from += 0.125f)
        {
            var next = EdgeAt(MathF.CopySign(MathF.Min(from + 0.125f, MathF.Abs(share)), share) * MathF.Tau);
            var corners = painter.Quad(raster.Texture);
            corners[0] = corners[1] = Corner(default, place, box, spots, color);
            corners[2] = Corner(edge, place, box, spots, color);
            corners[3] = Corner(next, place, box, spots, color);
            edge = next;
        }
    }

    // Where a ray at this angle, clockwise from the top, meets the edge of a square from −1 to 1.
    static Vector2 EdgeAt(float angle)
    {
        var (across, up) = MathF.SinCos(angle);
        return new Vector2(across, up) / MathF.Max(MathF.Abs(across), MathF.Abs(up));
    }

    static Vertex Corner(Vector2 edge, in Matrix4x4 place, in Box box, in Box spots, uint color) =>
        new()
        {
            Position = Vector2.Transform(box.Center + edge * box.Size / 2, place),
            Spot = spots.Center + edge * new Vector2(1, -1) * spots.Size / 2,
            Color = color,
        };
}
