using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

// Rasterises glyphs on first use, at exactly the size at which they are shown.
static class GlyphCache
{
    static readonly Dictionary<ulong, Raster?> known = [];
    static readonly SKPaint paint = new()
    {
        Color = SKColors.White,
        IsAntialias = true,
        StrokeJoin = SKStrokeJoin.Round,
    };

    // Size and outline are in pixels; `quarters` shifts the glyph right by quarter pixels. The raster's box is relative to the pen
    // position on the baseline. Returns null for blanks.
    public static Raster? Get(Font font, ushort glyph, float size, int quarters, float outline)
    {
        uint fineSize = (uint)(size * 16 + 0.5f),
            fineOutline = (uint)(outline * 16 + 0.5f);
        ulong key = glyph | (ulong)fineSize << 16 | (ulong)fineOutline << 32 | (ulong)font.Number << 48 | (ulong)quarters << 56;
        ref var raster = ref CollectionsMarshal.GetValueRefOrAddDefault(known, key, out bool isKnown);
        if (!isKnown || raster is { IsGone: true })
            raster = Make(font, glyph, fineSize / 16f, quarters / 4f, fineOutline / 16f);
        if (raster != null)
            raster.LastUsed = Time.Real;
        return raster;
    }

    static Raster? Make(Font font, ushort glyph, float size, float shift, float outline)
    {
        if (!Host.Current.HasWindow)
            return Atlas.Interface.White;
        using var pen = new SKFont(font.Face, size) { Subpixel = true, Hinting = SKFontHinting.None };
        paint.Style = outline > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
        paint.StrokeWidth = outline * 2; // half of it lies inside
        Span<SKRect> bounds = stackalloc SKRect[1];
        pen.GetGlyphWidths([glyph], [], bounds, paint);
        if (bounds[0].IsEmpty)
            return null;
        // a clear pixel all round, so that a letter between two pixels keeps a soft edge
        int left = (int)MathF.Floor(bounds[0].Left) - 1,
            top = (int)MathF.Floor(bounds[0].Top) - 1,
            width = (int)MathF.Ceiling(bounds[0].Right + shift) + 1 - left,
            height = (int)MathF.Ceiling(bounds[0].Bottom) + 1 - top;
        using var bitmap = Pixels.Bitmap(width, height);
        using var canvas = new SKCanvas(bitmap);
        using var text = new SKTextBlobBuilder();
        text.AddRun([glyph], pen, new SKPoint(0, 0));
        using var blob = text.Build();
        canvas.DrawText(blob, shift - left, -top, paint);
        var raster = Atlas.Interface.Add(width, height, bitmap.GetPixelSpan());
        raster.Box = new(left, -top - height, width, height);
        return raster;
    }

    internal static void Reset() => known.Clear();
}
