// The server's data for a fired projectile. Units are given by id, -1 for none; positions are on the ground.
public readonly record struct FlightPlan(Vector2 Start, Vector2 End)
{
    public int Source { get; init; } = -1;
    public int Target { get; init; } = -1;
    public int Damage { get; init; }

    // It never leaves a caster who falls or is stunned before.
    public bool IsSpell { get; init; }

    // Game units per second.
    public float Speed { get; init; }

    // Seconds until the launch, and the longest time in flight.
    public float Delay { get; init; }
    public float LongestFlight { get; init; } = float.PositiveInfinity;
}
