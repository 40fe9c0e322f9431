namespace Engine;

/// <summary>Runs callbacks when a pointer is pressed on the element and when it is released.</summary>
public sealed class OnPress(Action<Press>? pressed = null, Action<Press>? released = null) : Component, IPressable
{
    void IPressable.Pressed(Press press) => pressed?.Invoke(press);

    void IPressable.Released(Press press) => released?.Invoke(press);
}
