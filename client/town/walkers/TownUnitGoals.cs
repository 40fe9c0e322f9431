using Quorvale;
using Quorvale.Api.Model;
using static TownMeetingPoint;

/// Where a legend goes, and where it finds room to stand.
public sealed partial class TownUnit
{
    const int MostTries = 50;

    /// The least from the middle of one legend to that of another.
    const float LeastRoom = 0.5f;

    /// Height of a circle on the street as a share of its width.
    const float GroundSlant = 0.4f;

    /// Units per second. Who has far to go runs.
    const float WalkingSpeed = 1.1f,
        RunningSpeed = 2.6f,
        Far = 9;

    /// Legends so near that one covers a part of the other stand at clearly different depths.
    const float LeastDepth = 0.05f;

    Vector2? destination;

    bool HasLeftTown =>
        isLeavingTown
        && townUnitPosition.goal is { meetingPoint: MeetingPoint.RIGHT_ENTRANCE } exit
        && Vector2.Distance(exit.Place, Owner.Position.AsVector2()) < 0.5f;

    void UpdateAndMoveToGoal(bool isSpawning)
    {
        if (NeedsGoalRefresh())
        {
            townUnitPosition.goal = GenerateDestination();
            townUnitPosition.Decided();
            GoToGoal();
        }
        else if (townUnitPosition.goal is not { } goal)
            return;
        else if (isSpawning)
        {
            townUnitPosition.Moved();
            if (Vector2.Distance(goal.Place, Owner.Position.AsVector2()) > 3)
                GoToGoal();
        }
        else if (ShouldMiniMove())
        {
            townUnitPosition.Moved();
            GoToGoal();
        }
        else
            return;
        SavePositionState();
    }

    void GoToGoal()
    {
        if (townUnitPosition.goal is { } goal)
            GoTo(isLeavingTown ? goal.Place : GenerateClearRandomSpot(goal));
        else
            Log.WarnOnce("The town lacks a meeting point for its legends");
    }

    void GoTo(Vector2 spot)
    {
        destination = spot;
        if (!agent.GoTo(spot))
            Log.WarnOnce($"{champion.Name} finds no way through the town");
        bool isFar = Vector2.Distance(spot, Owner.Position.AsVector2()) > Far;
        agent.Speed = (isFar ? RunningSpeed : WalkingSpeed) * Dice.Between(0.85f, 1.15f);
    }

    bool NeedsGoalRefresh()
    {
        if (!State.loadout.HasState() || !State.champions.HasState())
            return false;
        if (townUnitPosition.ShouldUpdateGoal())
            return true;
        var kind = townUnitPosition.goal!.meetingPoint;
        return isLeavingTown ? kind != MeetingPoint.RIGHT_ENTRANCE : IsInLoadout() != (kind == MeetingPoint.PLAY);
    }

    bool IsInLoadout()
    {
        foreach (string position in Loadout.positionAbreviations)
            if (Loadout.GetChampionKeyFromPosition(position) == champion.Key)
                return true;
        return false;
    }

    TownMeetingPoint? GenerateDestination() =>
        isLeavingTown ? GetMeetingPlace(MeetingPoint.RIGHT_ENTRANCE)
        : IsInLoadout() ? GetMeetingPlace(MeetingPoint.PLAY)
        : Dice.Pick(meetingPointsForGathering);

    /// Newcomers come in through the gate.
    Vector2 GenerateStartingLocation()
    {
        bool isNew = townUnitPosition.forceRefresh || townUnitPosition.timeOfLastDecision == 0;
        var start = isNew ? GetMeetingPlace(MeetingPoint.LEFT_ENTRANCE) : GenerateDestination();
        return start == null ? default : GenerateClearRandomSpot(start);
    }

    TownMeetingPoint? GetMeetingPlace(MeetingPoint kind) => Array.Find(meetingPoints, point => point.meetingPoint == kind);

    /// A free spot near a meeting point, or in a crowd the one with the most room.
    Vector2 GenerateClearRandomSpot(TownMeetingPoint point)
    {
        var (best, most) = (point.Place, -1f);
        for (int tries = 0; tries < MostTries && most < 1; tries++)
        {
            var spot = GenerateRandomSpot(point);
            float room = RoomAt(spot);
            if (room > most)
                (best, most) = (spot, room);
        }
        return best;
    }

    Vector2 GenerateRandomSpot(TownMeetingPoint point)
    {
        var offset = (Dice.OnSphere / 5 + Dice.InSphere) * point.size * new Vector3(1, GroundSlant, 0);
        return agent.Mesh?.Nearest(point.Place + offset.AsVector2(), point.size) ?? point.Place;
    }

    /// The share of the room that it and the nearest of the others would like to have. Who walks counts where it will stand.
    float RoomAt(Vector2 spot)
    {
        float room = 1;
        if (TownUnits.instance is { } roster)
            foreach (var other in roster.townUnits)
            {
                var way = Vector2.Abs(spot - other.agent.Destination);
                float share = way.X / RoomBeside(other);
                if (other != this && way.Y < 2.5f)
                    room = MathF.Min(room, share < 1 && way.Y < LeastDepth ? 0 : share);
            }
        return room;
    }

    float RoomBeside(TownUnit other) => HalfWidth + other.HalfWidth;

    /// Takes another spot near its goal now and then, or when somebody else has come too near.
    bool ShouldMiniMove()
    {
        if (!agent.IsOnMesh)
            return false;
        if (TownUnits.instance is { } roster)
            foreach (var other in roster.townUnits)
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
}
