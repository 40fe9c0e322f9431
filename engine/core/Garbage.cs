namespace Engine;

/// <summary>Frees what nothing uses any more.</summary>
public static class Garbage
{
    // Bytes in use from which on it is worth it.
    const long Much = 64 << 20;

    // Bytes allocated that are worth a short collection. With some more of them the runtime stops the game in the middle of a frame.
    const long Some = 2 << 20;

    static long allocatedAtCollection;
    static int collections;

    /// <summary>Collects what is new and already unused. It takes up to 10 ms, so call it while the game waits for its next frame.</summary>
    public static void CollectNew()
    {
        long allocated = GC.GetTotalAllocatedBytes();
        if (GC.CollectionCount(0) == collections)
        {
            if (allocated < allocatedAtCollection + Some)
                return;
            GC.Collect(0);
        }
        (allocatedAtCollection, collections) = (allocated, GC.CollectionCount(0));
    }

    /// <summary>Also closes the gaps and gives their memory back to the system, which the normal collections beside a running game cannot.
    /// The game stops for some 30 ms, so call it when the whole picture changes anyway.</summary>
    public static void Collect()
    {
        if (Host.Current.HasWindow && GC.GetGCMemoryInfo().TotalCommittedBytes > Much)
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
    }
}
