using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

// Deep-copies an object with its children, components and their fields. References within the copied tree point to the copies;
// references to objects outside it and to shared assets (pictures, sounds) are kept.
sealed class Cloner
{
    const BindingFlags Instance = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly Func<object, object> shallowCopy = typeof(object)
        .GetMethod(nameof(MemberwiseClone), Instance)!
        .CreateDelegate<Func<object, object>>();
    static readonly Dictionary<Type, (FieldInfo Field, bool IsCloned)[]> fieldsOf = [];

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
        if (value is null or Sequence) // running sequences are not copied
            return null;
        if (IsShared(value))
            return value;
        if (copies.TryGetValue(value, out var known))
            return known;
        return value switch
        {
            Array array => CopyArray(array),
            Delegate call => CopyDelegate(call),
            _ => CopyFields(value),
        };
    }

    bool IsShared(object value) =>
        value switch
        {
            SceneObject or Component => !inside.Contains(value),
            IShared or IDisposable or string => true,
            Array or Delegate => false,
            _ => IsPlain(value.GetType()),
        };

    // Of the framework's own types only collections and tuples can hold something that is copied.
    static bool IsPlain(Type type) =>
        type.IsPrimitive
        || type.IsEnum
        || type.Namespace is { } space
            && space.StartsWith("System")
            && space != "System.Collections.Generic"
            && !(type.IsGenericType && type.IsValueType);

    Array CopyArray(Array array)
    {
        var copy = (Array)array.Clone();
        copies[array] = copy;
        if (HoldsReferences(array.GetType().GetElementType()!))
            for (int i = 0; i < array.Length; i++)
                copy.SetValue(Copy(array.GetValue(i)), i);
        return copy;
    }

    // A delegate whose target is copied is rebound to the copy.
    Delegate CopyDelegate(Delegate call)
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
        var copy = shallowCopy(value);
        if (value is not ValueType)
            copies[value] = copy;
        foreach (var (field, isCloned) in FieldsOf(value.GetType()))
            field.SetValue(copy, isCloned ? Copy(field.GetValue(value)) : null);
        if (copy is SceneObject sceneObject)
            sceneObject.AdoptCopies();
        else
            Rehash(copy);
        return copy;
    }

    // Copied keys have new hash codes, so dictionaries and sets must be refilled.
    static void Rehash(object table)
    {
        var type = table.GetType();
        var kind = type.IsGenericType ? type.GetGenericTypeDefinition() : null;
        if (kind != typeof(Dictionary<,>) && kind != typeof(HashSet<>) || !HoldsReferences(type.GenericTypeArguments[0]))
            return;
        var refill = typeof(Cloner).GetMethod(nameof(Refill), BindingFlags.Static | BindingFlags.NonPublic)!;
        refill.MakeGenericMethod(type.GetInterface("ICollection`1")!.GenericTypeArguments).Invoke(null, [table]);
    }

    static void Refill<T>(ICollection<T> table)
    {
        T[] all = [.. table];
        table.Clear();
        foreach (var one in all)
            table.Add(one);
    }

    // The fields that a shallow copy does not get right: references, and those marked `NotCloned`.
    static (FieldInfo Field, bool IsCloned)[] FieldsOf(Type type)
    {
        if (fieldsOf.TryGetValue(type, out var known))
            return known;
        var fields = new List<(FieldInfo, bool)>();
        for (var at = type; at != null; at = at.BaseType)
            foreach (var field in at.GetFields(Instance))
            {
                bool isCloned = !field.IsDefined(typeof(NotClonedAttribute));
                if (!isCloned || HoldsReferences(field.FieldType))
                    fields.Add((field, isCloned));
            }
        return fieldsOf[type] = [.. fields];
    }

    static bool HoldsReferences(Type type) =>
        type.IsValueType ? !IsPlain(type) && FieldsOf(type).Length > 0 : !type.IsPointer && type != typeof(string);
}
