// Forwards drags and the wheel to the town's scroll view, so that the town can be dragged by its objects too.
sealed class DragsTown : Component, IPressable, IDraggable, IWheelable
{
    static ScrollView? View => TownCameraController.instance?.gameViewScrollRect;

    void IPressable.Pressed(Press press) => View?.Stop();

    void IPressable.Released(Press press) { }

    void IDraggable.DragBegun(Press press) => ((IDraggable?)View)?.DragBegun(press);

    void IDraggable.Dragged(Press press) => ((IDraggable?)View)?.Dragged(press);

    void IDraggable.DragEnded(Press press) => ((IDraggable?)View)?.DragEnded(press);

    void IWheelable.Wheeled(float notches) => ((IWheelable?)View)?.Wheeled(notches);
}
