namespace Engine;

/// <summary>Frees what nothing uses any more.</summary>
public static class Garbage
{
    // A full collection is worth its time once the heap takes more bytes than this.
    const long Much = 64 << 20;

    // Bytes of new objects that are worth a short collection. The runtime would do it itself a little later, in the middle of a frame.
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
