namespace Engine;

/// <summary>Thrown for bytes that are not a valid frame. It ends the session that sent them.</summary>
public sealed class BrokenFrameException(string what) : Exception($"A broken frame: {what}");
