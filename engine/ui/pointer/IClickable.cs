namespace Engine;

/// <summary>A component that is told when its element is pressed and released without a drag.</summary>
public interface IClickable
{
    void Clicked(Press press);
}
