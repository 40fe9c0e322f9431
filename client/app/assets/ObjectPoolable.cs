// A thing of which the pool keeps copies.
public sealed class ObjectPoolable : Component
{
    public int initialNumberInPool = 5;

    // Where this copy rests; absent on what was made outside a pool.
    public SceneObject? poolHead;

    [NotCloned]
    Action? returning; // made once, as effects end all the time

    // Lets a component's object end after so many game seconds: back to its pool, or for good.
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
        CancelAll(); // a later return was meant for this use, not for the next
        if (!poolHead.Exists())
            Log.Warning($"Returning pooled object to no where: {Owner}");
        Owner.Active = false;
        Owner.SetParent(poolHead.Exists() ? poolHead : null, keepWorldPlacement: false);
    }
}
