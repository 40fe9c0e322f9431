namespace Engine;

/// <summary>Clips the drawing and hit testing of all descendants to the element's rectangle.</summary>
public sealed class Clip : Component;
