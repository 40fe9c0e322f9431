/*
 * Holds the top-level objects and takes components through their stages. SceneObject calls
 * UpdateActivity when a component is added or its object's activity changes; a newly activated
 * component waits in beginners until FirstSteps gives it its first step and enters it in the step
 * lists. Destruction of objects is queued by Destroy and carried out by DestroyPending, while
 * DestroyNow ends a component at once. Stages and lists are updated before the matching callback
 * runs, because a callback may change activity or destroy things itself.
 */
namespace Engine;

/// <summary>The live scene tree: finds objects and runs the steps of their components.</summary>
public static class World
{
    internal static readonly List<SceneObject> Roots = [];

    /// <summary>How many objects it holds, without those below others.</summary>
    public static int Count => Roots.Count;

    static readonly StepList fixedSteps = new(StepKind.Fixed),
        steps = new(StepKind.Frame),
        lateSteps = new(StepKind.Late),
        listeners = new(StepKind.Events);
    static readonly List<SceneObject> pendingDestroy = [];
    /// <summary>
    /// Two lists that FirstSteps swaps: a component activated during a first step lands in the one
    /// not being iterated and waits for the next call.
    /// </summary>
    static List<Component> beginners = [],
        beginning = [];

    // Owns the timed calls that must outlive their caller.
    internal static Component TimerOwner { get; private set; } = new TimerOwnerComponent();

    sealed class TimerOwnerComponent : Component;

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

    /// <summary>
    /// Searches depth first, a parent before its children. An inactive object hides its whole
    /// subtree, even children whose own flag is set.
    /// </summary>
    static SceneObject? Find(IReadOnlyList<SceneObject> among, Func<SceneObject, bool> matches)
    {
        foreach (var one in among)
            if (one.Active && (matches(one) ? one : Find(one.Children, matches)) is { } found)
                return found;
        return null;
    }

    // Creates, activates or deactivates a component to match its object's activity and its `Enabled` flag.
    internal static void UpdateActivity(Component component)
    {
        if (component.IsDestroyed)
            return;
        // Created waits until the object is first active, but not for Enabled. The stage changes
        // first, so a nested call cannot run Created twice.
        if (component.Owner.IsActive && component.stage == Component.Stage.New)
        {
            component.stage = Component.Stage.Asleep;
            listeners.Add(component);
            Guard(component, c => c.Created());
            // Created may have destroyed the component, or a nested call may have activated it
            // already.
            if (component.IsDestroyed || component.IsRunning)
                return;
        }
        bool shouldRun = component.Owner.IsActive && component.Enabled;
        if (shouldRun == component.IsRunning || component.stage == Component.Stage.New)
            return;
        if (shouldRun)
        {
            // After its first step a component rejoins the step lists directly; before that it has
            // to go through beginners.
            component.stage = component.hasBegun ? Component.Stage.Begun : Component.Stage.Running;
            if (component.hasBegun)
                AddToSteps(component);
            else
                beginners.Add(component);
            Guard(component, c => c.Activated());
        }
        else
        {
            component.stage = Component.Stage.Asleep;
            // It stays in listeners, so broadcasts still reach it while asleep.
            RemoveFromSteps(component);
            Guard(component, c => c.Deactivated());
        }
    }

    static void AddToSteps(Component component)
    {
        fixedSteps.Add(component);
        steps.Add(component);
        lateSteps.Add(component);
    }

    static void RemoveFromSteps(Component component)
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
            // Also skips duplicates: a component switched off and on again before this loop is
            // listed twice, and its first turn leaves it at Begun.
            if (component.stage != Component.Stage.Running)
                continue; // deactivated meanwhile; it gets its first step after the next activation
            component.stage = Component.Stage.Begun;
            component.hasBegun = true;
            // Joins before FirstStep, so that a deactivation inside that callback finds it in the
            // lists and removes it.
            AddToSteps(component);
            Guard(component, c => c.FirstStep());
        }
        beginning.Clear();
    }

    internal static void FrameSteps() => steps.Run(c => c.Step());

    internal static void LateSteps() => lateSteps.Run(c => c.LateStep());

    // Sends an event to every created component, including inactive ones.
    internal static void Broadcast(Action<Component> step) => listeners.Run(step);

    internal static void Destroy(SceneObject sceneObject)
    {
        if (!sceneObject.IsDestroyed)
            pendingDestroy.Add(sceneObject);
    }

    internal static void DestroyNow(Component component)
    {
        if (component.IsDestroyed)
            return;
        // Read before the stage is overwritten. A component that was never created is in no
        // listener list and gets no Destroyed call.
        bool wasCreated = component.stage != Component.Stage.New;
        if (component.IsRunning)
        {
            component.stage = Component.Stage.Asleep;
            RemoveFromSteps(component);
            Guard(component, c => c.Deactivated());
            if (component.IsDestroyed)
                return;
        }
        // Marked before the clean-up, because stopping a sequence runs its finally blocks;
        // Timers.Add and Sequences.Start turn away a destroyed owner, so these leave nothing new
        // behind.
        component.stage = Component.Stage.Destroyed;
        // SceneObject.Dismantle loops until its component list is empty and relies on this
        // removal.
        component.Owner?.RemoveComponent(component);
        Timers.Cancel(component, null);
        Sequences.StopAll(component);
        if (wasCreated)
        {
            listeners.Remove(component);
            Guard(component, c => c.Destroyed());
        }
    }

    internal static void DestroyPending()
    {
        // The count is read anew each time, so objects queued by a Destroyed callback go in the
        // same pass. An object queued twice is skipped the second time by its own DestroyNow.
        for (int i = 0; i < pendingDestroy.Count; i++)
            pendingDestroy[i].DestroyNow();
        pendingDestroy.Clear();
    }

    // Destroys all objects that are not kept over scenes.
    internal static void ClearScene()
    {
        // Only the flag of a top-level object counts: a kept object below one that is not kept is
        // destroyed with it.
        while (Roots.FindLast(o => !o.IsKept) is { } last) // also catches objects spawned during destruction
            last.DestroyNow();
    }

    internal static void Clear()
    {
        // Kept objects go too. Timers and sequences are cleared afterwards, which also drops those
        // that callbacks started during the destruction.
        while (Roots.Count > 0)
            Roots[^1].DestroyNow();
        pendingDestroy.Clear();
        beginners.Clear();
        Timers.Clear();
        Sequences.Clear();
        TimerOwner = new TimerOwnerComponent();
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
