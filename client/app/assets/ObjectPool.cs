// Reusable copies of objects that are created many times a second, by the name of their template.
public sealed class ObjectPool : SingleComponent<ObjectPool>
{
    const int Growth = 5;
    const int ManyCopies = 100;

    readonly Dictionary<string, Pool> pools = [];

    // Idle copies are inactive children of `head`.
    sealed class Pool(SceneObject head, SceneObject sourcePrefab)
    {
        public readonly SceneObject head = head;
        public readonly SceneObject sourcePrefab = sourcePrefab;
        public int totalCreated;
    }

    public void CreatePool(ObjectPoolable template)
    {
        string name = template.Owner.Name;
        Log.Debug($"Create pool for: {name}");
        var head = new SceneObject(name);
        pools.Add(name, new(head, template.Owner));
        Owner.Add(head);
        for (int i = 0; i < template.initialNumberInPool; i++)
            AddToPool(name);
    }

    public SceneObject AddToPool(string poolName)
    {
        var pool = pools[poolName];
        var copy = pool.sourcePrefab.Clone();
        copy.Active = false;
        copy.Find<ObjectPoolable>()!.poolHead = pool.head;
        pool.head.Add(copy);
        if (++pool.totalCreated == ManyCopies + 1) // once: a moment with too many of them makes hundreds
            Log.Warning($"Probably something wrong with effect: {poolName} as {pool.totalCreated} have been created");
        return copy;
    }

    // After `delay` game seconds, returns the component's object to its pool, or destroys it if it has none.
    public static void RemoveAfter(Component obj, float delay)
    {
        if (obj.Exists())
            DelayedInActivation(obj.Owner, delay);
    }

    static void DelayedInActivation(SceneObject obj, float delay)
    {
        var copy = obj.Find<ObjectPoolable>();
        if (copy.Exists() && copy.poolHead.Exists())
        {
            copy.ReturnAfter(delay);
            return;
        }
        if (delay <= 0)
            obj.Active = false; // as in a pool, nothing of it may run once more
        obj.Destroy(delay);
    }

    // Returns an inactive copy, which the caller must activate and reparent. Null if there is no such pool.
    public SceneObject? Get(string name)
    {
        if (!pools.TryGetValue(name, out var pool))
            return null;
        var copies = pool.head.Children;
        for (int i = 0; i < copies.Count; i++)
            if (!copies[i].Active)
                return copies[i];
        for (int i = 1; i < Growth; i++)
            AddToPool(name);
        return AddToPool(name);
    }
}
