namespace Engine;

/// <summary>Avoidance: agents steer around more important agents and around those that stand still.</summary>
public sealed partial class NavigationAgent
{
    static readonly List<NavigationAgent> running = [];

    public bool Avoids { get; set; } = true;

    /// <summary>The lower, the more important; of equals the older goes first.</summary>
    public int AvoidancePriority { get; set; } = 50;

    public float Radius { get; set; } = 0.3f;

    // Steers around other agents; returns false if none is in the way.
    bool Swerve(float pace)
    {
        var free = Velocity;
        int least = AvoidancePriority; // this agent gives way to those whose priority number is at most this
        foreach (var other in running)
        {
            if (other == this)
                least--; // the remaining agents are younger, so they lose ties
            if (other == this || other.Mesh != Mesh || other.Velocity != default && other.AvoidancePriority > least)
                continue;
            if (HoldsDestination(other))
            {
                Arrive();
                return true;
            }
            Velocity = Around(other).Unit * pace;
        }
        if (Velocity == free)
            return false;
        Spot = Mesh!.Nearest(Spot + Velocity * Time.Step, 1) ?? Spot;
        GoTo(Destination);
        return true;
    }

    bool HoldsDestination(NavigationAgent other)
    {
        float room = Radius + other.Radius;
        return other.Velocity == default
            && Vector2.Distance(other.Spot, Destination) < room
            && Vector2.Distance(other.Spot, Spot) < room + 0.05f;
    }

    // The velocity, turned just enough to pass the other agent.
    Vector2 Around(NavigationAgent other)
    {
        var between = other.Spot - Spot;
        var approach = Velocity - other.Velocity;
        float distance = between.Length(),
            speed = approach.Length(),
            room = Radius + other.Radius;
        if (distance > room + speed || Vector2.Dot(between, approach) <= 0)
            return Velocity; // more than a second away, or moving apart
        float side = Vector2.Cross(between, approach) / speed;
        if (MathF.Abs(side) >= room)
            return Velocity;
        float turn = MathF.Asin(MathF.Min(1, room / distance));
        return other.Velocity + Vector2.TransformNormal(between / distance, Matrix3x2.CreateRotation(side >= 0 ? turn : -turn)) * speed;
    }
}
