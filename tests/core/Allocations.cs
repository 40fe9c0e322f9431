namespace Tests;

static class Allocations
{
    // The bytes that an action allocates once it is warm. It is retried because code that the JIT has not yet optimised allocates more.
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
