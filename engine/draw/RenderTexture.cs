namespace Engine;

/// A texture that a camera draws into.
public sealed class RenderTexture(int width, int height) : IShared, IDisposable
{
    public int Id { get; } = Host.Current.Graphics.CreateTarget(width, height);
    public Vector2 Size { get; } = new(width, height);

    public void Dispose() => Host.Current.Graphics.DeleteTarget(Id);
}
