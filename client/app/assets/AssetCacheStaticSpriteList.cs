// The pictures in a folder by name, ignoring case. With a prefix: only the files that start with it, named without it.
sealed class AssetCacheStaticSpriteList(string folder, string prefix = "")
{
    readonly Lazy<Dictionary<string, string>> map = new(() =>
    {
        var found = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        foreach (string path in Resources.List(folder))
            if (Path.GetFileNameWithoutExtension(path) is var name && name.StartsWith(prefix))
                found[name[prefix.Length..]] = path;
        return found;
    });

    public Picture? Get(string? name)
    {
        if (name == null)
            return null;
        if (map.Value.TryGetValue(name, out string? path))
            return Pictures.Get(path);
        Log.WarnOnce($"No picture \"{name}\" in {folder}");
        return null;
    }
}
