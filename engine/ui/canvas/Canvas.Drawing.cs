using System.Runtime.InteropServices;

namespace Engine;

public sealed partial class Canvas
{
    // Pixels per unit of the canvas being drawn, ignoring any animated scale of its elements.
    internal static float RestingPixels { get; private set; } = 1;

    protected internal override void Draw(Painter painter)
    {
        var region = painter.View.Region;
        float pixels = painter.View.TargetWidth / region.Width;
        RestingPixels = painter.View.PixelsPerUnit * new Vector2(Owner.Matrix.M11, Owner.Matrix.M12).Length();
        foreach (ref readonly var one in CollectionsMarshal.AsSpan(shown))
        {
            if (one.Alpha <= 0)
                continue;
            painter.Clip = one.Clip == whole ? null : new((one.Clip.Min - region.Min) * pixels, one.Clip.Size * pixels);
            if (one.What is FigureImage figure)
            {
                figure.Draw(painter, one.Alpha, one.Motion); // it fades as one, not part by part
                continue;
            }
            int first = painter.quads;
            one.What.TryDraw(painter);
            if (one.Alpha < 1 || !one.Motion.IsIdentity)
                Change(painter.vertices.AsSpan(first * 4, (painter.quads - first) * 4), one.Motion, one.Alpha);
            if (kind == CanvasKind.Screen && painter.quads == first + 1 && painter.Clip == null && one.What is Image { WasOpaque: true })
                if (Hides(painter.vertices.AsSpan(first * 4, 4), region))
                    painter.DropHidden();
        }
        painter.Clip = null;
    }

    // Whether an opaque, axis-aligned quad covers the whole region.
    static bool Hides(ReadOnlySpan<Vertex> quad, in Box region)
    {
        var (topLeft, bottomRight) = (quad[0].Position, quad[2].Position);
        var area = new Box(topLeft.X, bottomRight.Y, bottomRight.X - topLeft.X, topLeft.Y - bottomRight.Y);
        bool isUpright = quad[1].Position.X == topLeft.X;
        return quad[0].Color >> 24 == 255 && isUpright && area.Contains(region.Min) && area.Contains(region.Max);
    }

    static void Change(Span<Vertex> vertices, in Matrix3x2 motion, float alpha)
    {
        uint share = (uint)(MathF.Min(alpha, 1) * 256);
        foreach (ref var vertex in vertices)
        {
            vertex.Position = Vector2.Transform(vertex.Position, motion);
            // all four channels, two at a time
            uint even = (vertex.Color & 0xFF00FF) * share >> 8 & 0xFF00FF,
                odd = (vertex.Color >> 8 & 0xFF00FF) * share & 0xFF00FF00;
            vertex.Color = even | odd;
        }
    }
}
