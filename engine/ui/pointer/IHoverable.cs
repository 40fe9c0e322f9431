namespace Engine;

/// <summary>A component that is told when the pointer enters or leaves; all hovered ancestors are told too.</summary>
public interface IHoverable
{
    void Entered();
    void Left();
}
