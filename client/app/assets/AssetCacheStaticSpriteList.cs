// The pictures in a folder by name, ignoring case. With a prefix: only the files that start with it, named without it.
sealed class AssetCacheStaticSpriteList(string folder, string prefix = "") : AssetCacheStaticList<Picture>
{
    readonly Lazy<Dictionary<string, string>> map = new(() =>
    {
        var found = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        foreach (string path in Resources.List(folder))
            if (Path.GetFileNameWithoutExtension(path) is var name && name.StartsWith(prefix))
                found[name[prefix.Length..]] = path;
        return found;
    });

    public override Picture? Get(string? name)
    {
        var picture = base.Get(name);
        if (picture == null && name != null)
            Log.WarnOnce($"No picture \"{name}\" in {folder}");
        return picture;
    }

    protected override Picture? Find(string name) => map.Value.TryGetValue(name, out string? path) ? Pictures.Get(path) : null;
}
