namespace Engine;

/// <summary>Frees what nothing uses any more.</summary>
public static class Garbage
{
    // Bytes in use from which on it is worth it.
    const long Much = 64 << 20;

    /// <summary>Also closes the gaps and gives their memory back to the system, which the normal collections beside a running game cannot.
    /// The game stops for some 30 ms, so call it when the whole picture changes anyway.</summary>
    public static void Collect()
    {
        if (Host.Current.HasWindow && GC.GetGCMemoryInfo().TotalCommittedBytes > Much)
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
    }
}
