// The battlefield itself: to touch it chooses nobody, to drag it moves the camera.
public sealed class GameViewScrollRect : Component, IPressable, IDraggable, IWheelable
{
    static UserInterface? Player => UserInterface.instance;

    void IPressable.Pressed(Press press)
    {
        if (Player is { controlUnit: null })
            Player.SelectUnit(null, justFollow: false, forceControlToEnd: false);
    }

    void IPressable.Released(Press press) { }

    // The player looks round without those whom the camera has followed.
    void IDraggable.DragBegun(Press press)
    {
        Player?.followPlayer = null;
        if (Player is { controlUnit: null, followUnit: not null })
            Player.SelectUnit(null, justFollow: false, forceControlToEnd: true);
    }

    void IDraggable.Dragged(Press press) { }

    void IDraggable.DragEnded(Press press) { }

    // A map does not scroll like a list.
    void IWheelable.Wheeled(float notches) => Owner.Find<ScrollView>()!.Stop();
}
