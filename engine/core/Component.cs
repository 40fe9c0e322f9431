namespace Engine;

/// Behaviour on a scene object. Its steps run only while the object is in the world.
public abstract partial class Component
{
    bool enabled = true;

    [NotCloned]
    internal Stage stage;

    [NotCloned]
    internal bool hasBegun;

    /// The object on which it sits; absent until it is added.
    [field: NotCloned]
    public SceneObject Owner { get; internal set; } = null!;

    public bool IsDestroyed => stage == Stage.Destroyed;

    /// The component's own switch, apart from its object's activity.
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value)
                return;
            enabled = value;
            if (Owner.Exists())
                World.UpdateActivity(this);
        }
    }

    public bool IsRunning => stage is Stage.Running or Stage.Begun;

    /// Once, at once when it is added to an active object in the world, after its fields were set.
    protected internal virtual void Created() { }

    /// At each activation.
    protected internal virtual void Activated() { }

    /// Once, after all that its creator did in that frame.
    protected internal virtual void FirstStep() { }

    protected internal virtual void FixedStep() { }

    protected internal virtual void Step() { }

    protected internal virtual void LateStep() { }

    protected internal virtual void Deactivated() { }

    protected internal virtual void Destroyed() { }

    /// The window was minimised or comes back.
    protected internal virtual void Paused(bool paused) { }

    protected internal virtual void Focused(bool focused) { }

    /// The program ends; there is time for one last request.
    protected internal virtual void Quitting() { }

    protected internal virtual void SceneLoaded(string scene) { }

    protected internal virtual void SceneUnloaded(string scene) { }

    /// At once.
    public void Destroy() => World.DestroyNow(this);

    public void Destroy(float seconds) => World.Janitor.After(seconds, Destroy);

    public override string ToString() => Owner == null ? GetType().Name : $"{GetType().Name} on \"{Owner.Name}\"";

    internal enum Stage
    {
        New,
        Asleep,
        Running,
        Begun,
        Destroyed,
    }
}
