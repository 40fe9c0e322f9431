namespace Engine;

// Who takes part in what pointers do. Each event goes to the nearest element, from the one that was hit upwards, on which
// a component has the interface, and there to all that have it.

public interface IPressable
{
    void Pressed(Press press);

    /// Comes for every press, wherever the pointer is by then.
    void Released(Press press);
}

public interface IClickable
{
    void Clicked(Press press);
}

public interface IDraggable
{
    /// Asked when a press begins to move; else the next one above may follow it.
    bool Follows(Press press) => true;

    void DragBegun(Press press);
    void Dragged(Press press);
    void DragEnded(Press press);
}

/// Told to every element on which the pointer is, not only to the nearest.
public interface IHoverable
{
    void Entered();
    void Left();
}

public interface IWheelable
{
    /// Notches away from the user count up.
    void Wheeled(float notches);
}
