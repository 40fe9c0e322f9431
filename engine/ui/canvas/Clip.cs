namespace Engine;

/// Hides and keeps from touch what reaches beyond the element, of all below it.
public sealed class Clip : Component;
