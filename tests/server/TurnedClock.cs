namespace Tests;

sealed class TurnedClock : TimeProvider
{
    DateTimeOffset now = new(2026, 12, 26, 12, 0, 0, TimeSpan.Zero);
    long passed;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override DateTimeOffset GetUtcNow() => now;

    public override long GetTimestamp() => passed;

    public void Turn(double seconds)
    {
        now = now.AddSeconds(seconds);
        passed += TimeSpan.FromSeconds(seconds).Ticks;
    }

    // As somebody does who sets the machine's clock: no time passes.
    public void Set(DateTimeOffset time) => now = time;
}
