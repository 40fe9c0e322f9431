namespace Engine;

/// <summary>One pointer from its press to its release. Positions are screen pixels.</summary>
public sealed class Press
{
    /// <summary>0 is the mouse or the first finger.</summary>
    public int Pointer { get; internal init; }
    public Vector2 Start { get; internal init; }
    public Vector2 Position { get; internal set; }

    /// <summary>The movement since the last frame.</summary>
    public Vector2 Step { get; internal set; }

    /// <summary>Whether it has become a drag that some element follows. It then ends without a click.</summary>
    public bool IsDrag => Follower != null;

    /// <summary>The front-most element under it when it began; null over the world.</summary>
    public SceneObject? Hit { get; internal init; }

    internal SceneObject? Pressed { get; init; }
    internal SceneObject? Follower { get; set; }

    /// <summary>Its position in an element's local space.</summary>
    public Vector2 In(SceneObject element) => element.ToLocal(new(Canvas.Of(element)?.ToWorld(Position) ?? Position, 0)).AsVector2();
}
