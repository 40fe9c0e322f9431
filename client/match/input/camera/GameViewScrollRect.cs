// Input on the battlefield itself: a press clears the selection, a drag moves the camera.
public sealed class GameViewScrollRect : Component, IPressable, IDraggable, IWheelable
{
    bool isDragging;

    static UserInterface? Player => UserInterface.instance;

    void IPressable.Pressed(Press press)
    {
        if (Player is { controlUnit: null })
            Player.SelectUnit(null, justFollow: false, forceControlToEnd: false);
    }

    void IPressable.Released(Press press) { }

    void IDraggable.DragBegun(Press press) { }

    // Dragging stops the camera from following a player or a unit.
    void IDraggable.Dragged(Press press)
    {
        Player?.followPlayer = null;
        if (!isDragging && Player is { controlUnit: null, followUnit: not null })
            Player.SelectUnit(null, justFollow: false, forceControlToEnd: true);
        isDragging = true;
    }

    void IDraggable.DragEnded(Press press) => isDragging = false;

    // The mouse wheel must not scroll the map.
    void IWheelable.Wheeled(float notches) => Owner.Find<ScrollView>()!.Stop();
}
