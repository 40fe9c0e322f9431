using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

// Deep-copies an object with its children, components and their fields. References within the copied tree point to the copies;
// references to objects outside it and to shared assets (pictures, sounds) are kept.
static class Cloner
{
    const BindingFlags Instance = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    // How to copy the objects of one type.
    sealed class Plan
    {
        public bool IsShared;

        // Whether it holds the variables of a lambda.
        public bool IsClosure;

        // The fields that a shallow copy does not get right: references, and those marked `NotCloned`.
        public (FieldInfo Field, bool IsCloned)[] Fields = [];

        // Copied keys have new hash codes, so dictionaries and sets must be refilled.
        public Action<object>? Refill;
    }

    static readonly Func<object, object> shallowCopy = typeof(object)
        .GetMethod(nameof(MemberwiseClone), Instance)!
        .CreateDelegate<Func<object, object>>();
    static readonly Dictionary<Type, Plan> plans = [];

    // What has been copied so far, and null for each object and component of the tree that has not. Kept, as clones are made in the
    // middle of a fight.
    static readonly Dictionary<object, object?> copies = new(ReferenceEqualityComparer.Instance);

    public static SceneObject Clone(SceneObject root)
    {
        try
        {
            Collect(root);
            return (SceneObject)Copy(root)!;
        }
        finally
        {
            copies.Clear();
        }
    }

    static void Collect(SceneObject at)
    {
        copies.Add(at, null);
        foreach (var component in at.Components)
            copies.Add(component, null);
        foreach (var child in at.Children)
            Collect(child);
    }

    static object? Copy(object? value)
    {
        if (value is null or Sequence) // running sequences are not copied
            return null;
        bool isInside = copies.TryGetValue(value, out object? copy);
        if (copy != null)
            return copy;
        if (value is SceneObject or Component ? !isInside : PlanFor(value.GetType()).IsShared)
            return value;
        return value switch
        {
            Array array => CopyArray(array),
            Delegate call => CopyDelegate(call),
            _ => CopyFields(value),
        };
    }

    static Array CopyArray(Array array)
    {
        var copy = (Array)array.Clone();
        copies[array] = copy;
        if (!HoldsReferences(array.GetType().GetElementType()!))
            return copy;
        if (copy is object?[] references)
            for (int i = 0; i < references.Length; i++)
                references[i] = Copy(references[i]);
        else
            for (int i = 0; i < array.Length; i++)
                copy.SetValue(Copy(array.GetValue(i)), i);
        return copy;
    }

    static Delegate CopyDelegate(Delegate call) =>
        (Delegate)(copies[call] = call.HasSingleTarget ? Rebind(call) : Delegate.Combine([.. call.GetInvocationList().Select(Rebind)])!)!;

    // A delegate whose target is copied gets the copy.
    static Delegate Rebind(Delegate call)
    {
        bool moves = call.Target is { } target && (copies.ContainsKey(target) || PlanFor(target.GetType()).IsClosure);
        return moves ? Delegate.CreateDelegate(call.GetType(), Copy(call.Target), call.Method) : call;
    }

    static object CopyFields(object value)
    {
        object copy = shallowCopy(value);
        if (value is not ValueType)
            copies[value] = copy;
        var plan = PlanFor(value.GetType());
        foreach (var (field, isCloned) in plan.Fields)
            if (!isCloned)
                field.SetValue(copy, null);
            else if (field.GetValue(value) is { } held)
                field.SetValue(copy, Copy(held));
        if (copy is SceneObject sceneObject)
            sceneObject.AdoptCopies();
        plan.Refill?.Invoke(copy);
        return copy;
    }

    static Plan PlanFor(Type type)
    {
        if (plans.TryGetValue(type, out var known))
            return known;
        var plan = plans[type] = new(); // first, as a type may hold its own kind
        plan.IsShared =
            type.IsAssignableTo(typeof(IShared))
            || type.IsAssignableTo(typeof(IDisposable))
            || !type.IsArray && !type.IsAssignableTo(typeof(Delegate)) && IsPlain(type);
        plan.IsClosure = type.IsDefined(typeof(CompilerGeneratedAttribute));
        if (!plan.IsShared)
            plan.Fields = FieldsOf(type);
        plan.Refill = RefillOf(type);
        return plan;
    }

    // Of the framework's own types only collections and tuples can hold something that is copied.
    static bool IsPlain(Type type) =>
        type.IsPrimitive
        || type.IsEnum
        || type.Namespace is { } space
            && space.StartsWith("System", StringComparison.Ordinal)
            && space != "System.Collections.Generic"
            && !(type.IsGenericType && type.IsValueType);

    static (FieldInfo Field, bool IsCloned)[] FieldsOf(Type type)
    {
        var fields = new List<(FieldInfo, bool)>();
        for (var at = type; at != null; at = at.BaseType)
            foreach (var field in at.GetFields(Instance))
            {
                bool isCloned = !field.IsDefined(typeof(NotClonedAttribute));
                if (!isCloned || HoldsReferences(field.FieldType))
                    fields.Add((field, isCloned));
            }
        return [.. fields];
    }

    static bool HoldsReferences(Type type) =>
        type.IsValueType ? !IsPlain(type) && PlanFor(type).Fields.Length > 0 : !type.IsPointer && type != typeof(string);

    static Action<object>? RefillOf(Type type)
    {
        var kind = type.IsGenericType ? type.GetGenericTypeDefinition() : null;
        if (kind != typeof(Dictionary<,>) && kind != typeof(HashSet<>) || !HoldsReferences(type.GenericTypeArguments[0]))
            return null;
        var refill = typeof(Cloner).GetMethod(nameof(Refill), BindingFlags.Static | BindingFlags.NonPublic)!;
        return refill.MakeGenericMethod(type.GetInterface("ICollection`1")!.GenericTypeArguments).CreateDelegate<Action<object>>();
    }

    static void Refill<T>(object table)
    {
        var collection = (ICollection<T>)table;
        T[] all = [.. collection];
        collection.Clear();
        foreach (var one in all)
            collection.Add(one);
    }
}
