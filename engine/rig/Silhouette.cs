using System.Runtime.InteropServices;

namespace Engine;

// The white silhouette of a picture, grown to all sides.
static class Silhouette
{
    // All in pixels. The picture needs a clear margin, one wider than the reach.
    public static uint[] Of(ReadOnlySpan<uint> picture, int width, float reach)
    {
        var shape = new ushort[picture.Length];
        var grown = new ushort[picture.Length];
        for (int i = 0; i < shape.Length; i++)
            shape[i] = (ushort)(picture[i] >> 24);
        float most = reach + 1; // between the middles of two pixels, each half a pixel behind its edge
        int steps = (int)most;
        for (int y = -steps; y <= steps; y++)
        for (int x = -steps; x <= steps; x++)
        {
            float cover = Math.Clamp(most - MathF.Sqrt(x * x + y * y), 0, 1);
            if (cover > 0)
                Stamp(shape, grown, y * width + x, (ushort)(cover * 256));
        }
        var contour = new uint[picture.Length];
        for (int i = 0; i < contour.Length; i++)
            contour[i] = grown[i] * 0x01010101u;
        return contour;
    }

    // Blends the shape into `grown` at an offset. Pixels that wrap around a row's end come from the clear margin.
    static void Stamp(ReadOnlySpan<ushort> shape, Span<ushort> grown, int offset, ushort cover)
    {
        int length = shape.Length - Math.Abs(offset);
        var from = MemoryMarshal.Cast<ushort, Vector<ushort>>(shape.Slice(Math.Max(0, -offset), length));
        var to = MemoryMarshal.Cast<ushort, Vector<ushort>>(grown.Slice(Math.Max(0, offset), length));
        for (int i = 0; i < to.Length; i++)
            to[i] = Vector.Max(to[i], from[i] * cover >>> 8);
    }
}
