namespace Engine;

/// <summary>Calls operations when the pointer comes onto the element, and when it leaves.</summary>
public sealed class OnHover(Action? enter = null, Action? leave = null) : Component, IHoverable
{
    void IHoverable.Entered() => enter?.Invoke();

    void IHoverable.Left() => leave?.Invoke();
}
