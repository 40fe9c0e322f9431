// What the server says of a shot when it is fired. Units go by their ids, -1 for none; places lie on the ground.
public readonly record struct FlightPlan(Vector2 Start, Vector2 End)
{
    public int Source { get; init; } = -1;
    public int Target { get; init; } = -1;
    public int Damage { get; init; }

    // Game units a second.
    public float Speed { get; init; }

    // Seconds until it leaves, and the most that it then flies.
    public float Delay { get; init; }
    public float LongestFlight { get; init; } = float.PositiveInfinity;
}
