namespace Engine;

/// <summary>Everything that lives: the top of the tree, and who takes part in which step.</summary>
public static class World
{
    internal static readonly List<SceneObject> Roots = [];

    static readonly StepList fixedSteps = new(StepKind.Fixed),
        steps = new(StepKind.Frame),
        lateSteps = new(StepKind.Late),
        listeners = new(StepKind.News);
    static readonly List<SceneObject> doomed = [];
    static List<Component> beginners = [],
        beginning = [];

    // Owns the timed calls that must outlive their caller.
    internal static Component Janitor { get; private set; } = new JanitorComponent();

    sealed class JanitorComponent : Component;

    public static T? Find<T>()
        where T : class
    {
        foreach (var root in Roots)
            if (root.FindBelow<T>() is { } found)
                return found;
        return null;
    }

    public static List<T> FindAll<T>(bool withInactive = false)
        where T : class
    {
        var found = new List<T>();
        foreach (var root in Roots)
            root.Collect(found, withInactive);
        return found;
    }

    public static SceneObject? FindByName(string name) => Find(Roots, o => o.Name == name);

    public static SceneObject? FindByTag(string tag) => Find(Roots, o => o.Tag == tag);

    static SceneObject? Find(IReadOnlyList<SceneObject> among, Func<SceneObject, bool> isMeant)
    {
        foreach (var one in among)
            if (one.Active && (isMeant(one) ? one : Find(one.Children, isMeant)) is { } found)
                return found;
        return null;
    }

    // Brings a component to where its object's activity and its own switch want it.
    internal static void UpdateActivity(Component component)
    {
        if (component.IsDestroyed)
            return;
        if (component.Owner.IsActive && component.stage == Component.Stage.New)
        {
            component.stage = Component.Stage.Asleep;
            listeners.Add(component);
            Guard(component, c => c.Created());
            if (component.IsDestroyed || component.IsRunning)
                return;
        }
        bool shouldRun = component.Owner.IsActive && component.Enabled;
        if (shouldRun == component.IsRunning || component.stage == Component.Stage.New)
            return;
        if (shouldRun)
        {
            component.stage = component.hasBegun ? Component.Stage.Begun : Component.Stage.Running;
            if (component.hasBegun)
                Enrol(component);
            else
                beginners.Add(component);
            Guard(component, c => c.Activated());
        }
        else
        {
            component.stage = Component.Stage.Asleep;
            Dismiss(component);
            Guard(component, c => c.Deactivated());
        }
    }

    static void Enrol(Component component)
    {
        fixedSteps.Add(component);
        steps.Add(component);
        lateSteps.Add(component);
    }

    static void Dismiss(Component component)
    {
        fixedSteps.Remove(component);
        steps.Remove(component);
        lateSteps.Remove(component);
    }

    internal static void FixedSteps() => fixedSteps.Run(c => c.FixedStep());

    internal static void FirstSteps()
    {
        if (beginners.Count == 0)
            return;
        (beginning, beginners) = (beginners, beginning);
        foreach (var component in beginning)
        {
            if (component.stage != Component.Stage.Running)
                continue; // it was switched off again, and begins when it runs the next time
            component.stage = Component.Stage.Begun;
            component.hasBegun = true;
            Enrol(component);
            Guard(component, c => c.FirstStep());
        }
        beginning.Clear();
    }

    internal static void FrameSteps() => steps.Run(c => c.Step());

    internal static void LateSteps() => lateSteps.Run(c => c.LateStep());

    // Tells every living component, the inactive ones too.
    internal static void Tell(Action<Component> step) => listeners.Run(step);

    internal static void Destroy(SceneObject sceneObject)
    {
        if (!sceneObject.IsDestroyed)
            doomed.Add(sceneObject);
    }

    internal static void DestroyNow(Component component)
    {
        if (component.IsDestroyed)
            return;
        bool wasCreated = component.stage != Component.Stage.New;
        if (component.IsRunning)
        {
            component.stage = Component.Stage.Asleep;
            Dismiss(component);
            Guard(component, c => c.Deactivated());
            if (component.IsDestroyed)
                return;
        }
        component.stage = Component.Stage.Destroyed;
        component.Owner?.RemoveComponent(component);
        Timers.Cancel(component, null);
        Sequences.StopAll(component);
        if (wasCreated)
        {
            listeners.Remove(component);
            Guard(component, c => c.Destroyed());
        }
    }

    internal static void BuryDead()
    {
        for (int i = 0; i < doomed.Count; i++)
            doomed[i].DestroyNow();
        doomed.Clear();
    }

    // Takes down all that does not outlive its scene.
    internal static void ClearScene()
    {
        while (Roots.FindLast(o => !o.IsKept) is { } last) // what the dying leave behind goes too
            last.DestroyNow();
    }

    internal static void Clear()
    {
        while (Roots.Count > 0)
            Roots[^1].DestroyNow();
        doomed.Clear();
        beginners.Clear();
        Timers.Clear();
        Sequences.Clear();
        Janitor = new JanitorComponent();
    }

    // An error in one component's step is logged and does not stop the frame.
    internal static void Guard(Component component, Action<Component> step)
    {
        try
        {
            step(component);
        }
        catch (Exception error)
        {
            Log.Failure(component, error);
        }
    }
}
