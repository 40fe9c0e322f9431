namespace Engine;

/// <summary>A field that says where its object stands in the world; a clone starts without it.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class NotClonedAttribute : Attribute;

/// <summary>Loaded things that clones share: pictures, sounds, figures' models.</summary>
public interface IShared;
