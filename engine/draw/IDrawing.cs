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
        using var bitmap = Pixels.Bitmap((int)MathF.Ceiling(Box.Width * density), (int)MathF.Ceiling(Box.Height * density));
        using var canvas = new SKCanvas(bitmap);
        canvas.Scale(density);
        Draw(canvas);
        return new(bitmap.Width, bitmap.Height, bitmap.GetPixelSpan().ToArray());
    }
}
