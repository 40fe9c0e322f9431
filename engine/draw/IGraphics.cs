namespace Engine;

/// <summary>The drawing that a host offers. Pixels are premultiplied RGBA, rows from the top.</summary>
public interface IGraphics
{
    int CreateTexture(int width, int height, ReadOnlySpan<byte> pixels, bool isSmooth = true);
    void UpdateTexture(int texture, int x, int y, int width, int height, ReadOnlySpan<byte> pixels);
    void DeleteTexture(int texture);

    /// <summary>A texture that can be drawn into.</summary>
    int CreateTarget(int width, int height);
    void DeleteTarget(int texture);
}

sealed class NoGraphics : IGraphics
{
    int last;

    public int CreateTexture(int width, int height, ReadOnlySpan<byte> pixels, bool isSmooth = true) => ++last;

    public void UpdateTexture(int texture, int x, int y, int width, int height, ReadOnlySpan<byte> pixels) { }

    public void DeleteTexture(int texture) { }

    public int CreateTarget(int width, int height) => ++last;

    public void DeleteTarget(int texture) { }
}
