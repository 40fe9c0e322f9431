namespace Engine;

// Passes the latest state from one thread to another without locks. Each thread owns one copy and swaps it with the third.
sealed class TripleBuffer<T>(Func<T> create)
{
    const int IsNew = 4;

    readonly T[] copies = [create(), create(), create()];
    int writing = 0,
        between = 1,
        reading = 2;

    // The sender's copy. It may contain stale data.
    public T Outgoing => copies[writing];

    // The receiver's copy.
    public T Incoming => copies[reading];

    public void Send() => writing = Interlocked.Exchange(ref between, writing | IsNew) & ~IsNew;

    // Swaps in the latest state; false if nothing was sent since the last call.
    public bool Receive()
    {
        if ((Volatile.Read(ref between) & IsNew) == 0)
            return false;
        reading = Interlocked.Exchange(ref between, reading) & ~IsNew;
        return true;
    }
}
