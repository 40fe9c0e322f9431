namespace Engine;

/// <summary>A component that is told when the mouse wheel turns over its element.</summary>
public interface IWheelable
{
    /// <summary>Positive notches are away from the user.</summary>
    void Wheeled(float notches);
}
