namespace Engine;

/// <summary>Marks a field with runtime state; it has its default value in a clone.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class NotClonedAttribute : Attribute;
