using SkiaSharp;

namespace Engine;

/// <summary>Premultiplied RGBA, rows from the top.</summary>
public sealed record Pixels(int Width, int Height, byte[] Data)
{
    // A transparent bitmap in this pixel format.
    internal static SKBitmap Bitmap(int width, int height)
    {
        var bitmap = new SKBitmap(Math.Max(1, width), Math.Max(1, height), SKColorType.Rgba8888, SKAlphaType.Premul);
        bitmap.Erase(SKColors.Transparent);
        return bitmap;
    }
}
