using System.Numerics;

namespace Quorvale.Desktop;

// A legend whose player steers in one direction all the time.
sealed class SteeredWalk(Vector2 from, Vector2 direction)
{
    // Game units: a frame's walk, and how far the client looks ahead.
    const float Stride = 0.05f,
        Foresight = 2.5f;

    // A legend that gets no further ahead than the first on a way as long as the second has stopped, even if it still moves.
    const float Headway = 0.05f,
        Patience = 10;

    readonly ObstacleAvoidance avoidance = new();
    float furthest = Vector2.Dot(from, direction),
        idle;

    public Vector2 Place { get; private set; } = from;

    public bool HasStopped => idle > Patience;

    // It has stopped where a person would walk round.
    public bool IsStuck(WaysRound ways) => HasStopped && ways.LeadOn(Place, direction);

    public void Advance()
    {
        var way = avoidance.From(Place, direction, Foresight);
        Place += way.Length() > Stride ? way.Unit * Stride : way;
        float ahead = Vector2.Dot(Place, direction);
        if (ahead > furthest + Headway)
            (furthest, idle) = (ahead, 0);
        else
            idle += way == default ? Patience : Stride;
    }
}
