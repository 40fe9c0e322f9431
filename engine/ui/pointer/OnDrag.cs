namespace Engine;

/// <summary>Runs callbacks while a pointer that was pressed on the element is dragged.</summary>
public sealed class OnDrag(Action<Press>? begin = null, Action<Press>? drag = null, Action<Press>? end = null) : Component, IDraggable
{
    void IDraggable.DragBegun(Press press) => begin?.Invoke(press);

    void IDraggable.Dragged(Press press) => drag?.Invoke(press);

    void IDraggable.DragEnded(Press press) => end?.Invoke(press);
}
