namespace Engine;

/// What one pointer does from its press to its release. Places are pixels of the screen.
public sealed class Press
{
    /// 0 is the mouse or the first finger.
    public int Pointer { get; internal init; }
    public Vector2 Start { get; internal init; }
    public Vector2 Position { get; internal set; }

    /// Since the last frame.
    public Vector2 Step { get; internal set; }

    /// Whether it has moved away and something follows it. It then ends without a click.
    public bool IsDrag => Follower != null;

    /// The front-most element under it when it began; absent over the world.
    public SceneObject? Hit { get; internal init; }

    internal SceneObject? Pressed { get; init; }
    internal SceneObject? Follower { get; set; }

    /// Its place in an element's own space.
    public Vector2 In(SceneObject element) => element.ToLocal(new(Canvas.Of(element)?.ToWorld(Position) ?? Position, 0)).AsVector2();
}
