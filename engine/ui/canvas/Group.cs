namespace Engine;

/// <summary>What holds for an element and all below it. <c>Scale</c> and <c>Shift</c> move only the picture: layout and touch stay.</summary>
public sealed class Group : Component
{
    public float Alpha { get; set; } = 1;

    /// <summary>Without it nothing below reacts to pointers.</summary>
    public bool TakesInput { get; set; } = true;

    /// <summary>Without it pointers go through to what lies behind.</summary>
    public bool BlocksInput { get; set; } = true;

    /// <summary>About the element's middle.</summary>
    public float Scale { get; set; } = 1;
    public Vector2 Shift { get; set; }
}
