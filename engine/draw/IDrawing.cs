using SkiaSharp;

namespace Engine;

/// <summary>A vector source for a picture. It can be drawn on any thread.</summary>
public interface IDrawing
{
    /// <summary>Its area in its own units, y up.</summary>
    Box Box { get; }

    /// <summary>Changes when the drawing does.</summary>
    string Stamp { get; }

    /// <summary>With the upper left corner of its area on the canvas' origin.</summary>
    void Draw(SKCanvas canvas);

    Pixels Rasterise(float density)
    {
        using var bitmap = Pixels.Bitmap((int)MathF.Ceiling(Box.Width * density), (int)MathF.Ceiling(Box.Height * density));
        using var canvas = new SKCanvas(bitmap);
        canvas.Scale(density);
        Draw(canvas);
        return new(bitmap.Width, bitmap.Height, bitmap.GetPixelSpan());
    }
}
