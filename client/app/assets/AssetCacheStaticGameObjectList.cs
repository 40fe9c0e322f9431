// Templates by name. Each is built once, and callers clone it.
sealed class AssetCacheStaticGameObjectList(Func<string, SceneObject?> create) : AssetCacheStaticList<SceneObject>
{
    /// <summary>
    /// A null from `create` is stored too, so that name is not tried again.
    /// </summary>
    readonly Dictionary<string, SceneObject?> map = [];

    /// <summary>
    /// Unlike `Contains`, this never builds the template; it is also true for a stored null.
    /// </summary>
    public bool HasBuilt(string name) => map.ContainsKey(name);

    protected override SceneObject? Find(string name)
    {
        if (map.TryGetValue(name, out var template))
            return template;
        try
        {
            // If `create` throws, nothing is stored and the next request tries again.
            return map[name] = create(name);
        }
        catch (Exception error)
        {
            throw new InvalidOperationException($"Could not instantiate {name.Replace(PlatformUnitTemplates.Folder, "")}", error);
        }
    }
}
