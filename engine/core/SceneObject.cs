using System.Collections;

namespace Engine;

/// <summary>A node of the scene tree: a name, a transform, children, and components that give it behaviour.</summary>
/// <remarks>Outside the world it is a template: none of its components run, and it can be cloned.</remarks>
public sealed partial class SceneObject : IEnumerable
{
    readonly List<SceneObject> children = [];
    readonly List<Component> components = [];

    [NotCloned]
    SceneObject? parent;
    bool active = true;

    public SceneObject(string name) => Name = name;

    /// <summary>An interface element with its place in the parent's rectangle.</summary>
    public SceneObject(string name, Place place)
        : this(name) => Place = place;

    public string Name { get; set; }
    public string Tag { get; set; } = "";

    public bool IsDestroyed { get; private set; }

    [field: NotCloned]
    public bool IsInWorld { get; private set; }

    /// <summary>Whether it is in the world and it and all its ancestors are active.</summary>
    [field: NotCloned]
    public bool IsActive { get; private set; }

    /// <summary>Its own active flag, regardless of its ancestors.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value || IsDestroyed)
                return;
            active = value;
            InvalidateLayout();
            UpdateActivity();
        }
    }

    public IReadOnlyList<SceneObject> Children => children;
    public IReadOnlyList<Component> Components => components;

    public SceneObject? Parent
    {
        get => parent;
        set => SetParent(value);
    }

    /// <summary>Moves it below another object, or to the top of the scene.</summary>
    public void SetParent(SceneObject? newParent, bool keepWorldPlacement = true)
    {
        if (IsDestroyed || newParent is { IsDestroyed: true } || newParent == parent && (parent != null || IsInWorld))
            return;
        for (var above = newParent; above != null; above = above.parent)
            if (above == this)
                throw new InvalidOperationException($"\"{Name}\" cannot be moved below itself");
        var position = Position;
        var angle = Angle;
        var scale = WorldScale;
        InvalidateLayout();
        (parent?.children ?? World.Roots).Remove(this);
        parent = newParent;
        (parent?.children ?? World.Roots).Add(this);
        InvalidateLayout();
        MarkMoved();
        if (keepWorldPlacement && (place == null || IsInWorld))
        {
            Position = position;
            Angle = angle;
            WorldScale = scale;
        }
        if (parent == null || parent.IsInWorld)
            EnterWorld();
        else
            LeaveWorld();
    }

    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            if (Siblings.Remove(this)) // a top-level template is in no list
                Siblings.Insert(Math.Clamp(value, 0, Siblings.Count), this);
            InvalidateLayout();
        }
    }

    List<SceneObject> Siblings => parent?.children ?? World.Roots;

    public void Add(SceneObject child) => child.SetParent(this, keepWorldPlacement: false);

    /// <summary>Adds a component. In the world its <c>Created</c> runs immediately, so set its fields first.</summary>
    public void Add(Component component)
    {
        if (IsDestroyed)
            return;
        if (component.Owner != null)
            throw new InvalidOperationException($"{component} already belongs to an object");
        component.Owner = this;
        components.Add(component);
        if (IsInWorld)
            World.UpdateActivity(component);
    }

    public T Add<T>()
        where T : Component, new()
    {
        var component = new T();
        Add(component);
        return component;
    }

    /// <summary>Puts a template, or a clone of one, at the top of the current scene.</summary>
    public SceneObject Spawn()
    {
        if (!IsInWorld)
            SetParent(null, keepWorldPlacement: false);
        return this;
    }

    public SceneObject Clone() => Cloner.Clone(this);

    /// <summary>Destroys it at the end of the frame.</summary>
    public void Destroy() => World.Destroy(this);

    public void Destroy(float seconds) => World.TimerOwner.After(seconds, Destroy);

    public void DestroyNow()
    {
        if (IsDestroyed)
            return;
        InvalidateLayout();
        Siblings.Remove(this);
        Dismantle();
    }

    /// <summary>Keeps it and its children when the scene changes.</summary>
    public void KeepOverScenes() => IsKept = true;

    internal bool IsKept { get; private set; }

    // Called on a fresh clone: points the copied children and components back to it.
    internal void AdoptCopies()
    {
        isMoved = true;
        if (place != null)
            place.owner = this;
        foreach (var child in children)
            child.parent = this;
        foreach (var component in components)
            component.Owner = this;
    }

    internal void RemoveComponent(Component component) => components.Remove(component);

    void Dismantle()
    {
        IsDestroyed = true;
        while (components.Count > 0)
            World.DestroyNow(components[^1]);
        while (children.Count > 0)
        {
            var last = children[^1];
            children.RemoveAt(children.Count - 1);
            last.Dismantle();
        }
        IsActive = false;
        IsInWorld = false;
    }

    void EnterWorld()
    {
        if (!IsInWorld)
            SetInWorld(true);
        UpdateActivity();
    }

    void LeaveWorld()
    {
        if (IsInWorld)
            SetInWorld(false);
        UpdateActivity();
    }

    void SetInWorld(bool value)
    {
        IsInWorld = value;
        foreach (var child in children)
            child.SetInWorld(value);
    }

    // Activates or deactivates the whole subtree, parents before children.
    void UpdateActivity()
    {
        bool now = IsInWorld && active && (parent == null || parent.IsActive);
        if (now == IsActive)
            return;
        IsActive = now;
        for (int i = 0; i < components.Count; )
        {
            var component = components[i];
            World.UpdateActivity(component);
            i = After(component, i, components);
        }
        for (int i = 0; i < children.Count; )
        {
            var child = children[i];
            child.UpdateActivity();
            i = After(child, i, children);
        }
    }

    // The index after this item. A callback may have removed items; if this one is gone, start over (updating twice is harmless).
    static int After<T>(T one, int at, List<T> all)
        where T : class => (at < all.Count && all[at] == one ? at : all.IndexOf(one)) + 1;

    IEnumerator IEnumerable.GetEnumerator() => children.GetEnumerator();

    public override string ToString() => Name;
}
