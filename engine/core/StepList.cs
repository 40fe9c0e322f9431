using System.Reflection;

namespace Engine;

[Flags]
enum StepKind
{
    Fixed = 1,
    Frame = 2,
    Late = 4,
}

/// The components that take part in one kind of step, in the order in which they joined.
sealed class StepList(StepKind kind, Action<Component> step)
{
    static readonly Dictionary<Type, StepKind> kinds = [];

    readonly List<Component?> members = [];
    int gaps;

    public void Add(Component component)
    {
        if ((KindsOf(component.GetType()) & kind) != 0)
            members.Add(component);
    }

    public void Remove(Component component)
    {
        if ((KindsOf(component.GetType()) & kind) == 0)
            return;
        int at = members.IndexOf(component);
        if (at < 0)
            return;
        members[at] = null; // the list may be on its way through
        gaps++;
    }

    public void Run()
    {
        int count = members.Count; // those who join now start with the next frame
        for (int i = 0; i < count; i++)
            if (members[i] is { } member)
                World.Guard(member, step);
        if (gaps == 0)
            return;
        members.RemoveAll(m => m == null);
        gaps = 0;
    }

    /// The steps that a class really has, so that nobody is called for nothing.
    static StepKind KindsOf(Type type)
    {
        if (kinds.TryGetValue(type, out var known))
            return known;
        StepKind found = 0;
        if (Has(type, nameof(Component.FixedStep)))
            found |= StepKind.Fixed;
        if (Has(type, nameof(Component.Step)))
            found |= StepKind.Frame;
        if (Has(type, nameof(Component.LateStep)))
            found |= StepKind.Late;
        return kinds[type] = found;
    }

    static bool Has(Type type, string name) =>
        type.GetMethod(name, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, [])!.DeclaringType != typeof(Component);
}
