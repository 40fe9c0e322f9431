// Marks an object that `ObjectPool` can reuse.
public sealed class ObjectPoolable : Component
{
    public int initialNumberInPool = 5;

    // The parent of this copy while it is idle; null if it was not made by a pool.
    public SceneObject? poolHead;

    [NotCloned]
    Action? returning; // cached, to avoid an allocation whenever an effect ends

    public static void RemoveAfter(Component obj, float delay) => ObjectPool.RemoveAfter(obj, delay);

    internal void ReturnAfter(float delay)
    {
        if (delay > 0)
            After(delay, returning ??= ReturnToPool);
        else
            ReturnToPool();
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
