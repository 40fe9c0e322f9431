namespace Engine;

/// What holds for an element and all below it. `Scale` and `Shift` move only the picture: layout and touch stay.
public sealed class Group : Component
{
    public float Alpha { get; set; } = 1;

    /// Without it nothing below reacts to pointers.
    public bool TakesInput { get; set; } = true;

    /// Without it pointers go through to what lies behind.
    public bool BlocksInput { get; set; } = true;

    /// About the element's middle.
    public float Scale { get; set; } = 1;
    public Vector2 Shift { get; set; }
}
