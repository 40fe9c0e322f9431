namespace Engine;

/// <summary>The root of a tree of interface elements.</summary>
/// <remarks>
/// A screen or camera canvas has at least 1280×720 units, whatever the window's size. A nested canvas only gives its elements their own
/// drawing order.
/// </remarks>
public sealed partial class Canvas(CanvasKind kind = CanvasKind.Screen) : Drawable
{
    public CanvasKind Kind => kind;

    // Higher is nearer to the player.
    internal ulong Front { get; private set; }

    bool IsInner => Owner.Parent?.FindAbove<Canvas>() != null;

    public static Canvas? Of(SceneObject element)
    {
        Canvas? found = null;
        for (var at = element; at != null; at = at.Parent)
            found = at.Find<Canvas>() ?? found;
        return found;
    }

    protected internal override void Activated()
    {
        if (IsInner)
            return;
        Interface.Add(this);
        if (kind != CanvasKind.Screen)
            FrameRenderer.Add(this);
    }

    protected internal override void Deactivated()
    {
        Interface.Remove(this);
        FrameRenderer.Remove(this);
    }

    /// <summary>Converts a screen point to the world coordinates of the canvas's elements.</summary>
    public Vector2 ToWorld(Vector2 screen) =>
        kind == CanvasKind.Screen || Camera.Main is not { } camera ? screen : camera.ToWorld(screen).AsVector2();

    public Vector2 ToScreen(Vector2 world) =>
        kind == CanvasKind.Screen || Camera.Main is not { } camera ? world : camera.ToScreen(new(world, 0));

    void FitToScreen()
    {
        var screen = Host.Current.ScreenSize;
        float unit = Interface.Scale / (kind == CanvasKind.Camera && Camera.Main is { } camera ? camera.PixelsPerUnit : 1);
        var middle = ToWorld(screen / 2);
        Owner.Place ??= new();
        Owner.Place.Size = screen / Interface.Scale;
        if (Owner.LocalScale.X != unit)
            Owner.LocalScale = new(unit);
        if (Owner.Position.AsVector2() != middle)
            Owner.Position = new(middle, Owner.Position.Z);
    }
}
