/*
 * Keeps delayed calls in an unsorted list and makes them when the game clock reaches them. Run
 * asks TakeNext for the earliest due entry, makes its call and repeats until none is left, so a
 * call may itself add or cancel entries. The field earliest lets Run return at once while nothing
 * can be due.
 */
namespace Engine;

// Delayed and repeating calls on the game clock, in the order in which they fall due.
static class Timers
{
    struct Entry
    {
        public Component Owner;
        public Action Call;
        public double Due;
        public float Every;
        /// <summary>
        /// Rises with each entry added, so that Run can tell those added during its loop from older
        /// ones.
        /// </summary>
        public long Number;
    }

    static readonly List<Entry> entries = [];
    /// <summary>
    /// May be too early after Cancel, which costs one needless scan, but not too late.
    /// </summary>
    static double earliest = double.PositiveInfinity;
    static long count;

    public static void Add(Component owner, Action call, float seconds, float every)
    {
        if (owner.IsDestroyed)
            return;
        double due = Time.Exact + Math.Max(0, seconds);
        entries.Add(
            new()
            {
                Owner = owner,
                Call = call,
                Due = due,
                Every = every,
                Number = count++,
            }
        );
        earliest = Math.Min(earliest, due);
    }

    public static void Cancel(Component owner, Action? call)
    {
        for (int i = entries.Count - 1; i >= 0; i--)
            if (entries[i].Owner == owner && (call == null || entries[i].Call == call))
                entries.RemoveAt(i);
    }

    public static bool IsPending(Component owner, Action call)
    {
        foreach (var entry in entries)
            if (entry.Owner == owner && entry.Call == call)
                return true;
        return false;
    }

    public static void Run()
    {
        if (Time.Exact < earliest)
            return;
        long newest = count; // what is added now waits for the next frame
        while (TakeNext(newest) is { Call: not null } entry)
        {
            if (entry.Owner.IsDestroyed)
                continue;
            try
            {
                entry.Call();
            }
            catch (Exception error)
            {
                Log.Failure($"A timed call of {entry.Owner}", error);
            }
        }
        earliest = double.PositiveInfinity;
        foreach (var entry in entries)
            earliest = Math.Min(earliest, entry.Due);
    }

    static Entry TakeNext(long newest)
    {
        int next = -1;
        for (int i = 0; i < entries.Count; i++)
            if (entries[i].Due <= Time.Exact && entries[i].Number < newest && (next < 0 || entries[i].Due < entries[next].Due))
                next = i;
        if (next < 0)
            return default;
        var entry = entries[next];
        // Rescheduled or removed before the call, so that the call can cancel itself. A repeating
        // entry catches up within one Run: with Due 1, Every 0.25 and the clock at 1.6 it is
        // called for 1, 1.25 and 1.5, then waits for 1.75.
        if (entry.Every > 0)
            entries[next] = entry with { Due = entry.Due + entry.Every };
        else
            entries.RemoveAt(next);
        return entry;
    }

    public static void Clear()
    {
        entries.Clear();
        earliest = double.PositiveInfinity;
    }
}
