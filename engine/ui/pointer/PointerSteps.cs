namespace Engine;

// Who takes part in what pointers do. Each event goes to the nearest element, from the one that was hit upwards, on which
// a component has the interface, and there to all that have it.

public interface IPressable
{
    void Pressed(Press press);

    /// <summary>Comes for every press, wherever the pointer is by then.</summary>
    void Released(Press press);
}

public interface IClickable
{
    void Clicked(Press press);
}

public interface IDraggable
{
    /// <summary>Asked when a press begins to move; else the next one above may follow it.</summary>
    bool Follows(Press press) => true;

    void DragBegun(Press press);
    void Dragged(Press press);
    void DragEnded(Press press);
}

/// <summary>Told to every element on which the pointer is, not only to the nearest.</summary>
public interface IHoverable
{
    void Entered();
    void Left();
}

public interface IWheelable
{
    /// <summary>Notches away from the user count up.</summary>
    void Wheeled(float notches);
}
