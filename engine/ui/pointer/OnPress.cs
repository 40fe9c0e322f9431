namespace Engine;

/// <summary>Runs callbacks when a pointer is pressed on the element and when it is released.</summary>
public sealed class OnPress(Action<Press>? pressed = null, Action<Press>? released = null) : Component, IPressable
{
    public Action<Press>? Press { get; set; } = pressed;
    public Action<Press>? Release { get; set; } = released;

    void IPressable.Pressed(Press press) => Press?.Invoke(press);

    void IPressable.Released(Press press) => Release?.Invoke(press);
}
