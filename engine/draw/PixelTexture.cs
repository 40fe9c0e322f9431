using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A texture whose pixels the game writes: fog, a minimap.</summary>
public sealed class PixelTexture : IShared, IDisposable
{
    readonly uint[] pixels;
    readonly AtlasPage page;

    public PixelTexture(int width, int height, bool isSmooth = true)
    {
        (Width, Height) = (width, height);
        pixels = new uint[width * height];
        page = new(Host.Current.Graphics.CreateTexture(width, height, [], isSmooth));
    }

    public int Width { get; }
    public int Height { get; }

    /// <summary>Counted from the upper left corner; shown after <c>Apply</c>.</summary>
    public Color this[int x, int y]
    {
        set => pixels[y * Width + x] = value.Pack();
    }

    public void Fill(Color color) => Array.Fill(pixels, color.Pack());

    public void Apply() => Host.Current.Graphics.UpdateTexture(page.Texture, 0, 0, Width, Height, MemoryMarshal.AsBytes<uint>(pixels));

    /// <summary>A picture of a region, in pixels from the upper left corner. The pivot (0 to 1) is its origin.</summary>
    public Picture Cut(int x, int y, int width, int height, Vector2 pivot) =>
        new(
            new Raster(page, new((float)x / Width, (float)y / Height, (float)width / Width, (float)height / Height))
            {
                Box = new(-pivot.X * width, -pivot.Y * height, width, height),
                Density = 1,
            }
        );

    public void Dispose() => page.Delete();
}
