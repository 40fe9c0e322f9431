namespace Engine;

/// <summary>A finger or the mouse. Numbers stay the same from press to release; the mouse has number 0.</summary>
public readonly record struct Pointer(int Number, Vector2 Position, PointerPhase Phase);
