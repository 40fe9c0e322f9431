namespace Tests;

static class Allocations
{
    // Bytes that an action goes on allocating. The first times don't count: code that is not yet compiled for speed allocates more.
    public static long During(Action action)
    {
        for (int tries = 0; ; tries++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            action();
            long bytes = GC.GetAllocatedBytesForCurrentThread() - before;
            if (bytes == 0 || tries == 100)
                return bytes;
            Thread.Sleep(20);
        }
    }
}
