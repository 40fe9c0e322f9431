namespace Engine;

/// <summary>A texture that a camera draws into.</summary>
public sealed class RenderTexture(int width, int height) : IShared, IDisposable
{
    public int Id { get; } = Host.Current.Graphics.CreateTarget(width, height);
    public Vector2 Size { get; } = new(width, height);

    /// <summary>What was drawn into it, as a picture around its middle. Such textures have their first row at the bottom.</summary>
    public Picture Picture =>
        new(new Raster(new AtlasPage(Id), new(0, 1, 1, -1)) { Box = new(-width / 2f, -height / 2f, width, height), Density = 1 });

    public void Dispose() => Host.Current.Graphics.DeleteTarget(Id);
}
