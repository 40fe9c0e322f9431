using SkiaSharp;

namespace Engine;

/// What a picture can be made of, on any thread.
public interface IDrawing
{
    /// Its area in its own units, y up.
    Box Box { get; }

    /// Changes when the drawing does.
    string Stamp { get; }

    /// With the upper left corner of its area on the canvas' origin.
    void Draw(SKCanvas canvas);

    Pixels Rasterise(float density)
    {
        var info = new SKImageInfo(
            Math.Max(1, (int)MathF.Ceiling(Box.Width * density)),
            Math.Max(1, (int)MathF.Ceiling(Box.Height * density)),
            SKColorType.Rgba8888,
            SKAlphaType.Premul
        );
        using var bitmap = new SKBitmap(info);
        using var canvas = new SKCanvas(bitmap);
        canvas.Scale(density);
        Draw(canvas);
        return new(info.Width, info.Height, bitmap.GetPixelSpan().ToArray());
    }
}
