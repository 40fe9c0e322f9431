/*
 * A clock that moves only when a test turns it, and that runs the timers created from it. Turn
 * advances the date and the timestamp together and then lets each Beat catch up on the calling
 * thread. Set changes the date alone, and Oversleep moves the timers along so that nothing fires
 * for the time slept.
 */
namespace Tests;

sealed class TurnedClock : TimeProvider
{
    DateTimeOffset now = new(2026, 12, 26, 12, 0, 0, TimeSpan.Zero);
    /// <summary>
    /// Counted in ticks, as TimestampFrequency says: Turn(15) adds 150,000,000.
    /// </summary>
    long passed;
    readonly List<Beat> timers = [];

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override DateTimeOffset GetUtcNow() => now;

    public override long GetTimestamp() => passed;

    public void Turn(double seconds)
    {
        now = now.AddSeconds(seconds);
        passed += TimeSpan.FromSeconds(seconds).Ticks;
        timers.ForEach(timer => timer.FollowClock());
    }

    // The whole process has stood still: time has passed, and nothing has run.
    public void Oversleep(double seconds)
    {
        // The due times must move before Turn, or it would run the beats that were slept through.
        timers.ForEach(timer => timer.Due += TimeSpan.FromSeconds(seconds).Ticks);
        Turn(seconds);
    }

    // As somebody does who sets the machine's clock: no time passes.
    public void Set(DateTimeOffset time) => now = time;

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var timer = new Beat(this, () => callback(state), period) { Due = passed + dueTime.Ticks };
        timers.Add(timer);
        return timer;
    }

    sealed class Beat(TurnedClock clock, Action act, TimeSpan period) : ITimer
    {
        public long Due { get; set; }

        public void FollowClock()
        {
            // Acts once for each period gone by: due at 10 with a period of 10, a turn to 25 acts
            // twice and leaves Due at 30.
            for (; Due <= clock.passed; Due += period.Ticks)
                act();
        }

        public bool Change(TimeSpan dueTime, TimeSpan newPeriod) => false;

        public void Dispose() => clock.timers.Remove(this);

        public ValueTask DisposeAsync()
        {
            Dispose();
            return default;
        }
    }
}
