namespace Engine;

/// <summary>Opacity, input flags and a visual transform for an element and its descendants.</summary>
/// <remarks><c>Scale</c> and <c>Shift</c> affect only drawing, not layout or hit testing.</remarks>
public sealed class Group : Component
{
    public float Alpha { get; set; } = 1;

    /// <summary>When false, the element and its descendants ignore pointers.</summary>
    public bool TakesInput { get; set; } = true;

    /// <summary>When false, pointers pass through to whatever is behind.</summary>
    public bool BlocksInput { get; set; } = true;

    /// <summary>About the element's middle.</summary>
    public float Scale { get; set; } = 1;
    public Vector2 Shift { get; set; }
}
