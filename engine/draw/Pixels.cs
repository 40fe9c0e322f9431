using SkiaSharp;

namespace Engine;

/// <summary>Premultiplied RGBA, rows from the top.</summary>
public sealed record Pixels(int Width, int Height, byte[] Data)
{
    // A clear surface to draw on, whose bytes are such pixels.
    internal static SKBitmap Bitmap(int width, int height)
    {
        var bitmap = new SKBitmap(Math.Max(1, width), Math.Max(1, height), SKColorType.Rgba8888, SKAlphaType.Premul);
        bitmap.Erase(SKColors.Transparent);
        return bitmap;
    }
}

static class Placeholder
{
    /// <summary>What stands for a picture that is missing: one cannot overlook it.</summary>
    public static Pixels For(Box box, float density)
    {
        int width = Math.Clamp((int)(box.Width * density), 1, 256),
            height = Math.Clamp((int)(box.Height * density), 1, 256);
        var data = new byte[width * height * 4];
        for (int i = 0; i < width * height; i++)
        {
            bool isLight = (i % width / 8 + i / width / 8) % 2 == 0;
            (data[i * 4], data[i * 4 + 1], data[i * 4 + 2], data[i * 4 + 3]) = (255, 0, isLight ? (byte)255 : (byte)120, 255);
        }
        return new(width, height, data);
    }
}
