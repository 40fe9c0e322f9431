namespace Engine;

public enum CanvasKind
{
    /// <summary>Over everything. Places in the world of its elements are pixels of the screen.</summary>
    Screen,

    /// <summary>Fills the view of a camera and is drawn among what that sees.</summary>
    Camera,

    /// <summary>Stands in the world, as large as its element.</summary>
    World,
}

/// <summary>A sheet of interface elements. Over the screen or before a camera it has at least 1280×720 units, whatever the window. Inside another canvas it only gives its elements a drawing order of their own.</summary>
public sealed partial class Canvas(CanvasKind kind = CanvasKind.Screen) : Drawable
{
    Camera? camera;

    public CanvasKind Kind => kind;

    /// <summary>Before which it is drawn and through which it is touched: the main one without a choice.</summary>
    public Camera? Camera
    {
        get => camera.Exists() ? camera : Camera.Main;
        set => camera = value;
    }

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
            Picturing.Add(this);
    }

    protected internal override void Deactivated()
    {
        Interface.Remove(this);
        Picturing.Remove(this);
    }

    /// <summary>Where a point of the screen lies in the world of its elements.</summary>
    public Vector2 ToWorld(Vector2 screen) => kind == CanvasKind.Screen || Camera == null ? screen : Camera.ToWorld(screen).AsVector2();

    public Vector2 ToScreen(Vector2 world) => kind == CanvasKind.Screen || Camera == null ? world : Camera.ToScreen(new(world, 0));

    void FitToScreen()
    {
        var screen = Host.Current.ScreenSize;
        float unit = Interface.Scale / (kind == CanvasKind.Camera && Camera != null ? Camera.PixelsPerUnit : 1);
        var middle = ToWorld(screen / 2);
        Owner.Place ??= new();
        Owner.Place.Size = screen / Interface.Scale;
        if (Owner.LocalScale.X != unit)
            Owner.LocalScale = new(unit);
        if (Owner.Position.AsVector2() != middle)
            Owner.Position = new(middle, Owner.Position.Z);
    }
}
