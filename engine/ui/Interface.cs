namespace Engine;

/// The interface's part of every frame: pointer events, then layout.
public static class Interface
{
    internal static void Input() { }

    internal static void Layout() { }

    internal static void Reset() { }
}
