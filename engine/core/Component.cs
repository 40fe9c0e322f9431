namespace Engine;

/// <summary>Behaviour on a scene object. Its steps run only while the object is in the world.</summary>
public abstract partial class Component
{
    bool enabled = true;

    [NotCloned]
    internal Stage stage;

    [NotCloned]
    internal bool hasBegun;

    /// <summary>The object it is attached to; null until it is added.</summary>
    [field: NotCloned]
    public SceneObject Owner { get; internal set; } = null!;

    public bool IsDestroyed => stage == Stage.Destroyed;

    /// <summary>Switches the component on or off, independently of its object's activity.</summary>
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

    /// <summary>Called once, as soon as the component is on an active object in the world.</summary>
    protected internal virtual void Created() { }

    /// <summary>Called on every activation.</summary>
    protected internal virtual void Activated() { }

    /// <summary>Called once, before the first <c>Step</c> and after the code that created the component has finished.</summary>
    protected internal virtual void FirstStep() { }

    protected internal virtual void FixedStep() { }

    protected internal virtual void Step() { }

    protected internal virtual void LateStep() { }

    protected internal virtual void Deactivated() { }

    protected internal virtual void Destroyed() { }

    /// <summary>Called when the window is minimised or restored.</summary>
    protected internal virtual void Paused(bool paused) { }

    protected internal virtual void Focused(bool focused) { }

    /// <summary>Called when the program quits; there is time for one last request.</summary>
    protected internal virtual void Quitting() { }

    protected internal virtual void SceneLoaded(string scene) { }

    protected internal virtual void SceneUnloaded(string scene) { }

    /// <summary>Destroys the component immediately.</summary>
    public void Destroy() => World.DestroyNow(this);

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
