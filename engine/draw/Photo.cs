using System.Security.Cryptography;
using SkiaSharp;

namespace Engine;

// A drawing that consists of pixels: the content of a PNG file.
sealed class Photo : IDrawing
{
    // Mipmaps keep it smooth where it is shown much smaller.
    static readonly SKSamplingOptions sampling = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    readonly SKImage image;

    Photo(SKImage image, string stamp)
    {
        this.image = image;
        Stamp = stamp;
    }

    public Box Box => new(0, -image.Height, image.Width, image.Height);

    public string Stamp { get; }

    /// <summary>Null if the file is damaged, is no picture or has too many pixels.</summary>
    public static Photo? Read(ReadOnlySpan<byte> file, int mostPixels)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data);
        if (codec == null || (long)codec.Info.Width * codec.Info.Height > mostPixels)
            return null;
        using var bitmap = Pixels.Bitmap(codec.Info.Width, codec.Info.Height);
        if (codec.GetPixels(bitmap.Info, bitmap.GetPixels()) != SKCodecResult.Success)
            return null;
        return new(SKImage.FromBitmap(bitmap), Convert.ToHexString(SHA256.HashData(file)));
    }

    public void Draw(SKCanvas canvas) => canvas.DrawImage(image, 0, 0, sampling);
}
