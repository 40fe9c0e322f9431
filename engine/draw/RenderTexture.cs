namespace Engine;

/// <summary>A texture to draw into. Its first row is the lowest.</summary>
public sealed class RenderTexture(int width, int height) : IShared, IDisposable
{
    public int Id { get; } = Host.Current.Graphics.CreateTarget(width, height);
    public Vector2 Size { get; } = new(width, height);

    public void Dispose() => Host.Current.Graphics.DeleteTarget(Id);
}
