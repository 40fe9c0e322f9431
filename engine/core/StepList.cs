using System.Reflection;

namespace Engine;

[Flags]
enum StepKind
{
    Fixed = 1,
    Frame = 2,
    Late = 4,

    // Window, quit and scene events.
    Events = 8,
}

// The components that take part in one kind of step, in the order in which they joined.
sealed class StepList(StepKind kind)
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
        members[at] = null; // the list may be being iterated
        gaps++;
    }

    public void Run(Action<Component> step)
    {
        int count = members.Count; // components added during this loop start with the next frame
        for (int i = 0; i < count; i++)
            if (members[i] is { } member)
                World.Guard(member, step);
        if (gaps == 0)
            return;
        members.RemoveAll(m => m == null);
        gaps = 0;
    }

    // The steps that a class overrides, so that empty ones are never called.
    static StepKind KindsOf(Type type)
    {
        if (kinds.TryGetValue(type, out var known))
            return known;
        StepKind found = 0;
        foreach (var method in type.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
            if (method.DeclaringType != typeof(Component) && method.GetBaseDefinition().DeclaringType == typeof(Component))
                found |= KindOf(method.Name);
        return kinds[type] = found;
    }

    static StepKind KindOf(string step) =>
        step switch
        {
            nameof(Component.FixedStep) => StepKind.Fixed,
            nameof(Component.Step) => StepKind.Frame,
            nameof(Component.LateStep) => StepKind.Late,
            nameof(Component.Paused)
            or nameof(Component.Focused)
            or nameof(Component.Quitting)
            or nameof(Component.SceneLoaded)
            or nameof(Component.SceneUnloaded) => StepKind.Events,
            _ => 0,
        };
}
