namespace Engine;

/// <summary>Hides and keeps from touch what reaches beyond the element, of all below it.</summary>
public sealed class Clip : Component;
