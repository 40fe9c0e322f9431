/*
 * Component searches downward visit an object before its children, and the children in list order,
 * so the first match in that order wins. They skip an inactive object with all below it unless
 * withInactive is set; Find, FindAbove and FindChild ignore that state.
 */
namespace Engine;

/// <summary>Component searches. Meant for set-up, too slow for every frame.</summary>
public sealed partial class SceneObject
{
    public T? Find<T>()
        where T : class
    {
        // A destroyed component can still be in the list and does not count as found.
        foreach (var component in components)
            if (component is T found && !component.IsDestroyed)
                return found;
        return null;
    }

    /// <summary>The first on this object or below it, in hierarchy order.</summary>
    public T? FindBelow<T>(bool withInactive = false)
        where T : class
    {
        if (!withInactive && !active)
            return null;
        if (Find<T>() is { } own)
            return own;
        foreach (var child in children)
            if (child.FindBelow<T>(withInactive) is { } found)
                return found;
        return null;
    }

    public List<T> FindAllBelow<T>(bool withInactive = false)
        where T : class
    {
        var found = new List<T>();
        Collect(found, withInactive);
        return found;
    }

    /// <summary>The first on this object or above it.</summary>
    public T? FindAbove<T>()
        where T : class
    {
        for (var at = this; at != null; at = at.parent)
            if (at.Find<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>A descendant by name, or by a path of names: "Window/Header/Title".</summary>
    public SceneObject? FindChild(string path)
    {
        int slash = path.IndexOf('/');
        // The first name settles on one object, and the rest is looked for only below it. If two
        // objects are called Window and just the second has a Header, "Window/Header" gives null.
        if (slash >= 0)
            return FindChild(path[..slash])?.FindChild(path[(slash + 1)..]);
        foreach (var child in children)
            if (child.Name == path)
                return child;
        // Runs after all direct children were compared, so a direct child wins over a deeper
        // object of the same name.
        foreach (var child in children)
            if (child.FindChild(path) is { } found)
                return found;
        return null;
    }

    internal void Collect<T>(List<T> found, bool withInactive)
        where T : class
    {
        if (!withInactive && !active)
            return;
        foreach (var component in components)
            if (component is T match && !component.IsDestroyed)
                found.Add(match);
        foreach (var child in children)
            child.Collect(found, withInactive);
    }
}
