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
        var pixels = new Pixels((int)MathF.Ceiling(Box.Width * density), (int)MathF.Ceiling(Box.Height * density));
        using var surface = pixels.Surface();
        surface.Canvas.Scale(density);
        Draw(surface.Canvas);
        return pixels;
    }
}
