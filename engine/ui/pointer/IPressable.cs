namespace Engine;

/// <summary>A component that is told when a pointer is pressed on its element and released.</summary>
public interface IPressable
{
    void Pressed(Press press);

    /// <summary>Called for every press, wherever the pointer is by then.</summary>
    void Released(Press press);
}
