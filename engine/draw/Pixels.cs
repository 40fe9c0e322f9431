using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>Premultiplied RGBA, rows from the top, at first transparent. Dispose it as soon as it is uploaded.</summary>
/// <remarks>It lies outside the managed heap: a match takes megabytes a second, and collecting them would stop the game.</remarks>
public sealed unsafe class Pixels : IDisposable
{
    byte* data;

    public Pixels(int width, int height)
    {
        Width = width;
        Height = height;
        data = (byte*)NativeMemory.AllocZeroed(checked((nuint)(width * height * 4)));
    }

    public int Width { get; }
    public int Height { get; }

    public Span<byte> Data => data == null ? throw new ObjectDisposedException(nameof(Pixels)) : new(data, Width * Height * 4);

    public void Dispose()
    {
        NativeMemory.Free(data);
        data = null;
    }

    // For drawing into it.
    internal SKSurface Surface() =>
        SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)data, Width * 4);

    // A transparent bitmap in this pixel format.
    internal static SKBitmap Bitmap(int width, int height)
    {
        var bitmap = new SKBitmap(Math.Max(1, width), Math.Max(1, height), SKColorType.Rgba8888, SKAlphaType.Premul);
        bitmap.Erase(SKColors.Transparent);
        return bitmap;
    }
}
