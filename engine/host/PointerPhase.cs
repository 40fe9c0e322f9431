namespace Engine;

/// <summary>Whether a pointer went down, stayed down or was lifted in this frame.</summary>
public enum PointerPhase
{
    Pressed,
    Held,
    Released,
}
