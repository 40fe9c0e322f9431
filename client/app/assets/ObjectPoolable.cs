// Marks an object that `ObjectPool` can reuse.
public sealed class ObjectPoolable : Component
{
    public int initialNumberInPool = 5;

    // The parent of this copy while it is idle; null if it was not made by a pool.
    public SceneObject? poolHead;

    [NotCloned]
    Action? returning; // cached, to avoid an allocation whenever an effect ends

    // After `delay` game seconds, returns the component's object to its pool, or destroys it if it has none.
    public static void RemoveAfter(Component obj, float delay)
    {
        if (!obj.Exists())
            return;
        var copy = obj.Owner.Find<ObjectPoolable>();
        if (!copy.Exists() || !copy.poolHead.Exists())
            obj.Owner.Destroy(delay);
        else if (delay > 0)
            copy.After(delay, copy.returning ??= copy.ReturnToPool);
        else
            copy.ReturnToPool();
    }

    public void ReturnToPool()
    {
        CancelAll(); // a pending return must not hit the next use
        if (!poolHead.Exists())
            Log.Warning($"Returning pooled object to no where: {Owner}");
        Owner.Active = false;
        Owner.SetParent(poolHead.Exists() ? poolHead : null, keepWorldPlacement: false);
    }
}
