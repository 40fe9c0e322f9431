namespace Engine;

/// The interface's part of every frame: pointer events, then layout.
public static class Interface
{
    internal static void Input() { }

    internal static void Layout() { }

    /// Draws the canvases over the screen.
    internal static void Paint(Painter painter) { }

    internal static void Reset() { }
}
