/*
 * Paints the pieces that touch one rectangle of the ground into premultiplied pixels, by way of
 * ArtCache. The list of pieces must not change after the first Draw, because its part of the cache
 * key is computed only once.
 */
using SkiaSharp;

namespace Engine;

/// Draws parts of the ground, on any thread.
sealed class GroundArtist(IReadOnlyList<GroundPiece> pieces, Box area, float unitsPerUnit)
{
    /// Changes with the files and with what lies where.
    readonly Lazy<string> key = new(() => string.Join(';', pieces.Select(p => $"{p.Picture.Stamp},{p.Place},{p.Scale},{p.IsMirrored}")));

    public Pixels Draw(Box part, float density) => ArtCache.Get($"ground|{key.Value}|{area}|{part}|{density:R}", () => Paint(part, density));

    Pixels Paint(Box part, float density)
    {
        var info = new SKImageInfo(
            (int)MathF.Ceiling(part.Width * density),
            (int)MathF.Ceiling(part.Height * density),
            SKColorType.Rgba8888,
            SKAlphaType.Premul
        );
        using var bitmap = new SKBitmap(info);
        using var canvas = new SKCanvas(bitmap);
        canvas.Scale(density);
        // Canvas rows run downwards, so heights are negated: with part.Top 8, a piece placed at
        // height 5 has its origin 3 units below the upper edge.
        canvas.Translate(-part.Left, part.Top);
        foreach (var piece in pieces)
        {
            if (!piece.Area(unitsPerUnit).Overlaps(part))
                continue;
            canvas.Save();
            canvas.Translate(piece.Place.X, -piece.Place.Y);
            float scale = piece.Scale / unitsPerUnit;
            canvas.Scale(piece.IsMirrored ? -scale : scale, scale);
            piece.Picture.Draw(canvas);
            canvas.Restore();
        }
        // The pixels are copied because the bitmap is disposed on return.
        return new(info.Width, info.Height, bitmap.GetPixelSpan().ToArray());
    }
}
