namespace Tests;

sealed class TurnedClock : TimeProvider
{
    DateTimeOffset now = new(2026, 12, 26, 12, 0, 0, TimeSpan.Zero);

    public override DateTimeOffset GetUtcNow() => now;

    public void Turn(double seconds) => now = now.AddSeconds(seconds);
}
