namespace Engine;

/// <summary>Walks its object over a navigation mesh.</summary>
public sealed class NavigationAgent : Component
{
    // In units per second squared.
    const float Acceleration = 8;

    readonly List<Vector2> corners = [];
    int next;

    public NavigationMesh? Mesh { get; set; }

    /// <summary>Units per second.</summary>
    public float Speed { get; set; } = 1;

    public Vector2 Velocity { get; set; }

    /// <summary>Where it goes or stands.</summary>
    public Vector2 Destination { get; private set; }

    public bool IsOnMesh { get; private set; }

    public bool IsStopped { get; private set; }

    Vector2 Spot
    {
        get => Owner.Position.AsVector2();
        set => Owner.Position = new(value, Owner.Position.Z);
    }

    /// <summary>Teleports to the nearest walkable point within one unit; false if there is none.</summary>
    public bool Warp(Vector2 point)
    {
        var ground = Mesh?.Nearest(point, 1);
        IsOnMesh = ground != null;
        Spot = ground ?? point;
        Arrive();
        return IsOnMesh;
    }

    /// <summary>Walks as close to a point as the mesh allows; false if the agent is off the mesh or there is no path.</summary>
    public bool GoTo(Vector2 point)
    {
        next = 0;
        if (!IsOnMesh || !Mesh!.FindWay(Spot, point, corners))
            return false;
        Destination = corners[^1];
        return true;
    }

    /// <summary>Slows down and waits; the destination stays.</summary>
    public void Stop() => IsStopped = true;

    public void Resume() => IsStopped = false;

    protected internal override void Activated() => Warp(Spot);

    protected internal override void Step()
    {
        IsOnMesh = Mesh?.Nearest(Spot, 0.1f) != null;
        if (!IsOnMesh || next == corners.Count)
        {
            Velocity = default;
            return;
        }
        float pace = Pace();
        Velocity = (corners[next] - Spot).Unit * pace;
        Walk(pace * Time.Step);
    }

    float Pace()
    {
        float now = Velocity.Length(),
            change = Acceleration * Time.Step;
        if (IsStopped)
            return MathF.Max(0, now - change);
        float pace = MathF.Min(now + change, Speed);
        return next < corners.Count - 1 ? pace : MathF.Min(pace, MathF.Sqrt(2 * Acceleration * Vector2.Distance(Spot, Destination)));
    }

    // Moves along the path's corners.
    void Walk(float distance)
    {
        var place = Spot;
        while (next < corners.Count)
        {
            float left = Vector2.Distance(place, corners[next]);
            if (left > distance)
            {
                Spot = place + (corners[next] - place) * (distance / left);
                return;
            }
            distance -= left;
            place = corners[next++];
        }
        Spot = place;
        Arrive();
    }

    void Arrive()
    {
        corners.Clear();
        next = 0;
        Destination = Spot;
        Velocity = default;
    }
}
