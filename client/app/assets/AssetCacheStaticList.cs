// Assets by name. Nothing is loaded before it is asked for.
public abstract class AssetCacheStaticList<T> : IShared
    where T : class
{
    // Null for an unknown name.
    public virtual T? Get(string? name) => name == null ? null : Find(name);

    public bool Contains(string? name) => name != null && Find(name) != null;

    protected abstract T? Find(string name);
}
