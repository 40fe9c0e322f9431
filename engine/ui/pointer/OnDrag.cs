namespace Engine;

/// <summary>Runs callbacks while a pointer that was pressed on the element is dragged.</summary>
public sealed class OnDrag(Action<Press>? begin = null, Action<Press>? drag = null, Action<Press>? end = null) : Component, IDraggable
{
    public Action<Press>? Begin { get; set; } = begin;
    public Action<Press>? Drag { get; set; } = drag;
    public Action<Press>? End { get; set; } = end;

    void IDraggable.DragBegun(Press press) => Begin?.Invoke(press);

    void IDraggable.Dragged(Press press) => Drag?.Invoke(press);

    void IDraggable.DragEnded(Press press) => End?.Invoke(press);
}
