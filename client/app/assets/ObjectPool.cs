// Idle copies of things that come and go many times a second, by the name of their template.
public sealed class ObjectPool : Component
{
    const int Growth = 5;
    const int ManyCopies = 100;

    public static ObjectPool? instance;

    readonly Dictionary<string, Pool> pools = [];

    // The copies rest below `head`, switched off.
    sealed class Pool(SceneObject head, SceneObject sourcePrefab)
    {
        public readonly SceneObject head = head;
        public readonly SceneObject sourcePrefab = sourcePrefab;
        public int totalCreated;
    }

    protected override void Created() => instance = this;

    protected override void Destroyed()
    {
        if (instance == this)
            instance = null;
    }

    public void CreatePool(ObjectPoolable template)
    {
        string name = template.Owner.Name;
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
        if (++pool.totalCreated > ManyCopies)
            Log.Warning($"Probably something wrong with effect: {poolName} as {pool.totalCreated} have been created");
        return copy;
    }

    public static void RemoveAfter(Component obj, float delay) => ObjectPoolable.RemoveAfter(obj, delay);

    // A copy that is still switched off below the pool: switch it on and take it out. Nothing for a name without a pool.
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
