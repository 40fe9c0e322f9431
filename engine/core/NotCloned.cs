namespace Engine;

/// A field that says where its object stands in the world; a clone starts without it.
[AttributeUsage(AttributeTargets.Field)]
public sealed class NotClonedAttribute : Attribute;

/// Loaded things that clones share: pictures, sounds, figures' models.
public interface IShared;
