// Keeps legends from overlapping, standing or walking.
public sealed partial class TownUnit
{
    // Minimum distance between the centres of two legends.
    const float MinDistance = 0.5f;

    // Minimum difference in y between overlapping legends, so that their drawing order is stable.
    const float MinDepthGap = 0.05f;

    // Perspective: the height of a circle on the street as a fraction of its width.
    const float GroundSlant = 0.4f;

    // In game units: step and range of the search for a gap, how far a crowd spreads, and the longest small move.
    const float SearchStep = 0.1f,
        SearchReach = 8,
        CrowdReach = 4.5f,
        SmallMove = 1.6f;

    // A shorter move would look like a twitch.
    const float ShortestMove = 0.4f;

    const int TriesForSmallMove = 50;

    // The lowest speed when following another legend, as a fraction of the pace.
    const float SlowestShare = 0.35f;

    // Allows for a crowd that extends beyond the meeting point's radius.
    bool HasPlaceAt(TownMeetingPoint point) =>
        HasArrived && MathF.Abs(Here.X - point.Place.X) < point.size + CrowdReach && CheckIfSpotClear(Here);

    // A legend that already has a spot stays between the same neighbours instead of walking through them.
    Vector2 GenerateSmallMove(TownMeetingPoint point)
    {
        if (!HasPlaceAt(point))
            return generateClearRandomSpot(point);
        float reach = MathF.Max(MathF.Abs(Here.X - point.Place.X), 2 * point.size);
        for (int i = 0; i < TriesForSmallMove; i++)
        {
            var spot = generateRandomSpot(agent.Mesh, Here, SmallMove) ?? Here;
            if (MathF.Abs(spot.X - point.Place.X) <= reach && Vector2.Distance(spot, Here) > ShortestMove && CheckIfSpotClear(spot))
                return spot;
        }
        return Here;
    }

    // The free spot nearest to a random one at the meeting point or, if none is free, the roomiest.
    Vector2 generateClearRandomSpot(TownMeetingPoint point)
    {
        var preferred = generateRandomSpot(agent.Mesh, point.Place, point.size) ?? point.Place;
        var best = preferred;
        float bestRoom = RoomAt(preferred);
        for (float offset = SearchStep; offset < SearchReach && bestRoom < 1; offset = offset > 0 ? -offset : SearchStep - offset)
            if (
                agent.Mesh?.Nearest(preferred with { X = preferred.X + offset }, 1) is { } spot
                && RoomAt(spot) is var room
                && room > bestRoom
            )
            {
                best = spot;
                bestRoom = room;
            }
        if (bestRoom < 1)
            Log.Debug($"Could not find a spot to place town Legend: {champion.Name} around {point.Place}");
        return best;
    }

    // Null if there is no walkable ground nearby.
    public static Vector2? generateRandomSpot(NavigationMesh? ground, Vector2 center, float radius)
    {
        var offset = (Dice.OnSphere / 5 + Dice.InSphere) * radius * new Vector3(1, GroundSlant, 0);
        return ground?.Nearest(center + offset.AsVector2(), radius);
    }

    bool CheckIfSpotClear(Vector2 spot) => RoomAt(spot) >= 1;

    float RoomAt(Vector2 spot) => RoomAt(spot, HalfWidth, this);

    // Room to the nearest legend as a fraction of what is needed, at most 1. Walking legends count at their destination.
    public static float RoomAt(Vector2 spot, float halfWidth, TownUnit? exceptFor = null) =>
        MathF.Min(
            RoomAt(spot, halfWidth, exceptFor, Walkers),
            TownRecruitableUnits.instance is { } recruits ? RoomAt(spot, halfWidth, exceptFor, recruits.townUnits) : 1
        );

    static float RoomAt(Vector2 spot, float halfWidth, TownUnit? exceptFor, List<TownUnit> roster)
    {
        float room = 1;
        foreach (var other in roster)
        {
            var offset = Vector2.Abs(spot - other.agent.Destination);
            float share = offset.X / (halfWidth + other.HalfWidth);
            if (other != exceptFor && offset.Y < 2.5f)
                room = MathF.Min(room, share < 1 && offset.Y < MinDepthGap ? 0 : share);
        }
        return room;
    }

    static List<TownUnit> Walkers => TownUnits.instance?.townUnits ?? [];

    float RoomBeside(TownUnit other) => HalfWidth + other.HalfWidth;

    // True now and then, and when another legend has come too close.
    bool ShouldMiniMove()
    {
        if (!agent.IsOnMesh)
            return false;
        foreach (var other in Walkers)
            if (other != this && other.agent.IsOnMesh && IsTooNear(other))
                return true;
        return townUnitPosition.ShouldMove();
    }

    bool IsTooNear(TownUnit other)
    {
        var offset = other.agent.Destination - agent.Destination;
        return MathF.Abs(offset.X) < RoomBeside(other) && MathF.Abs(offset.Y) < MinDepthGap
            || offset.Length() < MinDistance && !townUnitPosition.HasDecidedWithin(6);
    }

    // Slows down behind a legend that walks just ahead in the same direction, so that they walk in single file.
    void KeepDistance()
    {
        float share = 1,
            heading = agent.Velocity.X;
        foreach (var other in Walkers)
        {
            if (other.agent.Velocity.X * heading <= 0)
                continue;
            float ahead = (other.Owner.X - Owner.X) * MathF.Sign(heading) / RoomBeside(other);
            if (ahead > 0)
                share = MathF.Min(share, 2 * ahead - 1.2f);
        }
        agent.Speed = pace * MathF.Max(share, SlowestShare);
    }
}
