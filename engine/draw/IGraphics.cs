namespace Engine;

/// <summary>Texture management offered by a host. Pixels are premultiplied RGBA, rows from the top.</summary>
public interface IGraphics
{
    int CreateTexture(int width, int height, ReadOnlySpan<byte> pixels, bool isSmooth = true);
    void UpdateTexture(int texture, int x, int y, int width, int height, ReadOnlySpan<byte> pixels);
    void DeleteTexture(int texture);

    /// <summary>A texture that can be drawn into.</summary>
    int CreateTarget(int width, int height);
    void DeleteTarget(int texture);
}
