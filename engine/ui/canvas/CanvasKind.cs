namespace Engine;

/// <summary>Where a canvas is drawn.</summary>
public enum CanvasKind
{
    /// <summary>Drawn over everything. Its elements' world coordinates are screen pixels.</summary>
    Screen,

    /// <summary>Fills a camera's view and is sorted among that camera's drawables.</summary>
    Camera,

    /// <summary>Placed in the world, with the size of its own element.</summary>
    World,
}
