using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// Copies an object with all below it: components, their settings and lists. References within the copied tree point
/// to the copies, references out of it stay, and so do shared things such as pictures and sounds.
sealed class Cloner
{
    static readonly Dictionary<Type, FieldInfo[]> fieldsOf = [];

    readonly Dictionary<object, object> copies = new(ReferenceEqualityComparer.Instance);
    readonly HashSet<object> inside = new(ReferenceEqualityComparer.Instance);

    public object Clone(SceneObject root)
    {
        Collect(root);
        return Copy(root)!;
    }

    void Collect(SceneObject at)
    {
        inside.Add(at);
        foreach (var component in at.Components)
            inside.Add(component);
        foreach (var child in at.Children)
            Collect(child);
    }

    object? Copy(object? value)
    {
        if (value == null || IsShared(value))
            return value;
        if (copies.TryGetValue(value, out var known))
            return known;
        return value switch
        {
            Array array => CopyArray(array),
            Delegate call => CopyCall(call),
            _ => CopyFields(value),
        };
    }

    bool IsShared(object value)
    {
        var type = value.GetType();
        return value switch
        {
            SceneObject or Component => !inside.Contains(value),
            IShared or string or Type => true,
            Array or Delegate => false,
            _ => type.IsPrimitive
                || type.IsEnum
                || type.Namespace is { } space && space.StartsWith("System") && !space.StartsWith("System.Collections.Generic")
                    && !type.IsGenericType,
        };
    }

    Array CopyArray(Array array)
    {
        var copy = (Array)array.Clone();
        copies[array] = copy;
        if (!HoldsReferences(array.GetType().GetElementType()!))
            return copy;
        for (int i = 0; i < array.Length; i++)
            copy.SetValue(Copy(array.GetValue(i)), i);
        return copy;
    }

    /// A call bound to something that is copied is bound to the copy.
    Delegate CopyCall(Delegate call)
    {
        var parts = call.GetInvocationList();
        for (int i = 0; i < parts.Length; i++)
        {
            var target = parts[i].Target;
            bool moves = target != null && (inside.Contains(target) || target.GetType().IsDefined(typeof(CompilerGeneratedAttribute)));
            if (moves)
                parts[i] = Delegate.CreateDelegate(call.GetType(), Copy(target), parts[i].Method);
        }
        var copy = Delegate.Combine(parts)!;
        copies[call] = copy;
        return copy;
    }

    object CopyFields(object value)
    {
        var type = value.GetType();
        var copy = RuntimeHelpers.GetUninitializedObject(type);
        if (!type.IsValueType)
            copies[value] = copy;
        foreach (var field in FieldsOf(type))
            field.SetValue(copy, HoldsReferences(field.FieldType) ? Copy(field.GetValue(value)) : field.GetValue(value));
        if (copy is SceneObject sceneObject)
            sceneObject.AdoptCopies();
        return copy;
    }

    static FieldInfo[] FieldsOf(Type type)
    {
        if (fieldsOf.TryGetValue(type, out var known))
            return known;
        var fields = new List<FieldInfo>();
        for (var at = type; at != null; at = at.BaseType)
            foreach (var field in at.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                if (!field.IsDefined(typeof(NotClonedAttribute)))
                    fields.Add(field);
        return fieldsOf[type] = [.. fields];
    }

    static bool HoldsReferences(Type type) => !type.IsPrimitive && !type.IsEnum && !type.IsPointer && type != typeof(string);
}
