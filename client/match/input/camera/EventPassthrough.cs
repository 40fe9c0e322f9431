// Lets a drag that begins on a unit move the map behind it.
public sealed class EventPassthrough : Component, IDraggable
{
    void IDraggable.DragBegun(Press press) => Forward(press, (map, p) => map.DragBegun(p));

    void IDraggable.Dragged(Press press) => Forward(press, (map, p) => map.Dragged(p));

    void IDraggable.DragEnded(Press press) => Forward(press, (map, p) => map.DragEnded(p));

    static void Forward(Press press, Action<IDraggable, Press> what)
    {
        if (UserInterface.instance is not { gameViewScrollRect: { IsRunning: true } map })
            return;
        foreach (var component in map.Owner.Components)
            if (component is IDraggable draggable)
                what(draggable, press);
    }
}
