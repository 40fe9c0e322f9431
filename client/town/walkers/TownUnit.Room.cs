// How legends keep out of each other, standing and walking.
public sealed partial class TownUnit
{
    // The least from the middle of one legend to that of another.
    const float LeastRoom = 0.5f;

    // Legends so near that one covers a part of the other stand at clearly different depths.
    const float LeastDepth = 0.05f;

    // Height of a circle on the street as a share of its width.
    const float GroundSlant = 0.4f;

    // In game units: how finely and how far to each side it looks for a gap, how far a crowd spreads, and its longest small move.
    const float SearchStep = 0.1f,
        SearchReach = 8,
        CrowdReach = 4.5f,
        SmallMove = 1.6f;

    // A small move that is shorter looks like a twitch.
    const float ShortestMove = 0.4f;

    const int TriesForSmallMove = 50;

    // Of its pace, when it is on somebody's heels.
    const float SlowestShare = 0.35f;

    // A crowd reaches beyond its meeting point.
    bool HasPlaceAt(TownMeetingPoint point) =>
        HasArrived && MathF.Abs(Here.X - point.Place.X) < point.size + CrowdReach && CheckIfSpotClear(Here);

    // Who has a place stays beside the same neighbours instead of walking through them.
    Vector2 GenerateSmallMove(TownMeetingPoint point)
    {
        if (!HasPlaceAt(point))
            return GenerateClearRandomSpot(point);
        float reach = MathF.Max(MathF.Abs(Here.X - point.Place.X), 2 * point.size);
        for (int i = 0; i < TriesForSmallMove; i++)
        {
            var spot = GenerateRandomSpot(Here, SmallMove) ?? Here;
            if (MathF.Abs(spot.X - point.Place.X) <= reach && Vector2.Distance(spot, Here) > ShortestMove && CheckIfSpotClear(spot))
                return spot;
        }
        return Here;
    }

    // The gap that is nearest to a random spot at a meeting point, or in a crowd the spot with the most room.
    Vector2 GenerateClearRandomSpot(TownMeetingPoint point)
    {
        var wish = GenerateRandomSpot(point.Place, point.size) ?? point.Place;
        var (best, most) = (wish, RoomAt(wish));
        for (float way = SearchStep; way < SearchReach && most < 1; way = way > 0 ? -way : SearchStep - way)
            if (agent.Mesh?.Nearest(wish with { X = wish.X + way }, 1) is { } spot && RoomAt(spot) is var room && room > most)
                (best, most) = (spot, room);
        return best;
    }

    // Absent where there is no ground.
    Vector2? GenerateRandomSpot(Vector2 center, float radius)
    {
        var offset = (Dice.OnSphere / 5 + Dice.InSphere) * radius * new Vector3(1, GroundSlant, 0);
        return agent.Mesh?.Nearest(center + offset.AsVector2(), radius);
    }

    bool CheckIfSpotClear(Vector2 spot) => RoomAt(spot) >= 1;

    // The share of the room that it and the nearest of the others would like to have. Who walks counts where it will stand.
    float RoomAt(Vector2 spot)
    {
        float room = 1;
        foreach (var other in Walkers)
        {
            var way = Vector2.Abs(spot - other.agent.Destination);
            float share = way.X / RoomBeside(other);
            if (other != this && way.Y < 2.5f)
                room = MathF.Min(room, share < 1 && way.Y < LeastDepth ? 0 : share);
        }
        return room;
    }

    static List<TownUnit> Walkers => TownUnits.instance?.townUnits ?? [];

    float RoomBeside(TownUnit other) => HalfWidth + other.HalfWidth;

    // Takes another spot near its goal now and then, or when somebody else has come too near.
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
        var way = other.agent.Destination - agent.Destination;
        return MathF.Abs(way.X) < RoomBeside(other) && MathF.Abs(way.Y) < LeastDepth
            || way.Length() < LeastRoom && !townUnitPosition.HasDecidedWithin(6);
    }

    // Those who go the same way walk in single file: it slows down behind whoever is just ahead.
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
