namespace Engine;

/// <summary>A component that follows drags that start on its element.</summary>
public interface IDraggable
{
    /// <summary>Asked when a drag starts; returning false offers the drag to the next ancestor.</summary>
    bool Follows(Press press) => true;

    void DragBegun(Press press);
    void Dragged(Press press);
    void DragEnded(Press press);
}
