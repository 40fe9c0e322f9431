namespace Engine;

/// <summary>Thrown when a required key is missing or a value has another type.</summary>
public sealed class FieldException(string message) : Exception(message);
