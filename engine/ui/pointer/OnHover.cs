namespace Engine;

/// <summary>Runs callbacks when the pointer enters and leaves the element.</summary>
public sealed class OnHover(Action? enter = null, Action? leave = null) : Component, IHoverable
{
    void IHoverable.Entered() => enter?.Invoke();

    void IHoverable.Left() => leave?.Invoke();
}
