/*
 * Holds no pixels and ignores updates and deletions; textures and targets get their ids from one
 * shared counter, starting at 1.
 */
namespace Engine;

sealed class NoGraphics : IGraphics
{
    int last;

    public int CreateTexture(int width, int height, ReadOnlySpan<byte> pixels, bool isSmooth = true) => ++last;

    public void UpdateTexture(int texture, int x, int y, int width, int height, ReadOnlySpan<byte> pixels) { }

    public void DeleteTexture(int texture) { }

    public int CreateTarget(int width, int height) => ++last;

    public void DeleteTarget(int texture) { }
}
