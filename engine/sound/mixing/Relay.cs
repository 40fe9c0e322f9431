namespace Engine;

// Hands the newest state from one thread to another. Each works on a copy of its own and a third is on its way, so neither
// ever waits.
sealed class Relay<T>(Func<T> create)
{
    const int IsNew = 4;

    readonly T[] copies = [create(), create(), create()];
    int writing = 0,
        between = 1,
        reading = 2;

    // The sender's copy. It may hold anything old.
    public T Outgoing => copies[writing];

    // The receiver's copy.
    public T Incoming => copies[reading];

    public void Send() => writing = Interlocked.Exchange(ref between, writing | IsNew) & ~IsNew;

    // Whether there is something new.
    public bool Receive()
    {
        if ((Volatile.Read(ref between) & IsNew) == 0)
            return false;
        reading = Interlocked.Exchange(ref between, reading) & ~IsNew;
        return true;
    }
}
