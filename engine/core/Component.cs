namespace Engine;

/// <summary>Behaviour on a scene object. Its steps run only while the object is in the world.</summary>
public abstract partial class Component
{
    bool enabled = true;

    [NotCloned]
    internal Stage stage;

    [NotCloned]
    internal bool hasBegun;

    /// <summary>The object on which it sits; absent until it is added.</summary>
    [field: NotCloned]
    public SceneObject Owner { get; internal set; } = null!;

    public bool IsDestroyed => stage == Stage.Destroyed;

    /// <summary>The component's own switch, apart from its object's activity.</summary>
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

    /// <summary>Once, at once when it is added to an active object in the world, after its fields were set.</summary>
    protected internal virtual void Created() { }

    /// <summary>At each activation.</summary>
    protected internal virtual void Activated() { }

    /// <summary>Once, after all that its creator did in that frame.</summary>
    protected internal virtual void FirstStep() { }

    protected internal virtual void FixedStep() { }

    protected internal virtual void Step() { }

    protected internal virtual void LateStep() { }

    protected internal virtual void Deactivated() { }

    protected internal virtual void Destroyed() { }

    /// <summary>The window was minimised or comes back.</summary>
    protected internal virtual void Paused(bool paused) { }

    protected internal virtual void Focused(bool focused) { }

    /// <summary>The program ends; there is time for one last request.</summary>
    protected internal virtual void Quitting() { }

    protected internal virtual void SceneLoaded(string scene) { }

    protected internal virtual void SceneUnloaded(string scene) { }

    /// <summary>At once.</summary>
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
