namespace Tests;

// Records its life cycle callbacks. A test can hook actions into some of them.
sealed class Probe : Component
{
    public static readonly List<string> Trace = [];

    public string Name = "";
    public Action? OnCreated,
        OnFirstStep,
        OnStep,
        OnDeactivated,
        OnDestroyed;

    protected internal override void Created() => Note("created", OnCreated);

    protected internal override void Activated() => Note("activated");

    protected internal override void FirstStep() => Note("first", OnFirstStep);

    protected internal override void FixedStep() => Note("fixed");

    protected internal override void Step() => Note("step", OnStep);

    protected internal override void LateStep() => Note("late");

    protected internal override void Deactivated() => Note("deactivated", OnDeactivated);

    protected internal override void Destroyed() => Note("destroyed", OnDestroyed);

    protected internal override void SceneLoaded(string scene) => Note("loaded " + scene);

    protected internal override void SceneUnloaded(string scene) => Note("unloaded " + scene);

    void Note(string step, Action? also = null)
    {
        Trace.Add(Name == "" ? step : $"{Name} {step}");
        also?.Invoke();
    }

    // Returns and clears what was recorded since the last call.
    public static string Read()
    {
        string text = string.Join(", ", Trace);
        Trace.Clear();
        return text;
    }

    // Puts a new object with a probe into the world.
    public static Probe Spawn(string name = "", SceneObject? parent = null)
    {
        var probe = new Probe { Name = name };
        var owner = new SceneObject(name);
        owner.Add(probe);
        if (parent == null)
            owner.Spawn();
        else
            parent.Add(owner);
        return probe;
    }
}
