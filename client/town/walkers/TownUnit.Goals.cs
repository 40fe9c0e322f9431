/*
 * Decides when a legend needs a new goal, picks the meeting point and sends the agent to a spot
 * there. UpdateAndMoveToGoal is the way in: it either has ChooseGoal replace the goal or moves the
 * legend about its present one, and saves the state if it did something. The goal itself lives in
 * townUnitPosition, which outlasts a visit to the town.
 */
using static TownMeetingPoint;

// Chooses where a legend goes.
public sealed partial class TownUnit
{
    // Speeds are in units per second. A legend runs when its goal is further away than `RunDistance`.
    const float WalkingSpeed = 1.1f,
        RunningSpeed = 2.6f,
        RunDistance = 9;

    Vector2? destination;

    // Its speed while nobody is in the way.
    float pace;

    Vector2 Here => Owner.Position.AsVector2();

    /// <summary>
    /// An exact comparison with the agent's destination; being close is not enough.
    /// </summary>
    bool HasArrived => Here == agent.Destination;

    /// <summary>
    /// Only x counts: with the gate at x = -20 and size 1, everything left of -18 is at the gate.
    /// </summary>
    bool IsAtGate => GetMeetingPlace(MeetingPoint.LEFT_ENTRANCE) is { } gate && Here.X < gate.Place.X + 2 * gate.size;

    bool HasLeftTown =>
        isLeavingTown
        && townUnitPosition.goal is { meetingPoint: MeetingPoint.RIGHT_ENTRANCE } exit
        && Vector2.Distance(exit.Place, Here) < 0.5f;

    void UpdateAndMoveToGoal(bool isSpawning)
    {
        if (NeedsGoalRefresh())
            ChooseGoal();
        else if (townUnitPosition.goal is not { } goal)
            return;
        else if (isSpawning)
        {
            // The saved goal still holds, but a legend placed more than 3 units from it walks to a
            // newly generated spot there.
            townUnitPosition.Moved();
            if (Vector2.Distance(goal.Place, Here) > 3)
            {
                Log.Debug($"Spawn so move to destination that was previously set: {champion.Name}");
                GoTo(generateClearRandomSpot(goal));
            }
        }
        else if (!isLeavingTown && ShouldMiniMove())
        {
            townUnitPosition.Moved();
            GoTo(GenerateSmallMove(goal));
        }
        else
            return;
        SavePositionState();
    }

    /// <summary>
    /// Leaving legends head for the exact place of the exit, since HasLeftTown demands less than
    /// 0.5 units to it.
    /// </summary>
    void ChooseGoal()
    {
        // Must be read before the next line overwrites the goal.
        bool isFirstChoice = townUnitPosition.goal == null;
        var goal = townUnitPosition.goal = GenerateLegendDestination();
        townUnitPosition.Decided();
        if (goal == null)
            Log.WarnOnce("The town lacks a meeting point for its legends");
        else if (isLeavingTown)
            GoTo(goal.Place);
        else if (!isFirstChoice || IsAtGate || !HasPlaceAt(goal)) // keep a good spot, or everybody would move whenever the player returns
            GoTo(generateClearRandomSpot(goal));
    }

    void GoTo(Vector2 spot)
    {
        destination = spot;
        if (!agent.GoTo(spot))
            Log.WarnOnce($"{champion.Name} finds no way through the town");
        // A way of 10 units is run at about 2.2 to 3 units per second; one of exactly 9 is still
        // walked.
        bool isFar = Vector2.Distance(spot, Here) > RunDistance;
        pace = (isFar ? RunningSpeed : WalkingSpeed) * Dice.Between(0.85f, 1.15f);
    }

    bool NeedsGoalRefresh()
    {
        if (!State.loadout.HasState() || !State.champions.HasState())
            return false;
        if (townUnitPosition.ShouldUpdateGoal())
            return true;
        var kind = townUnitPosition.goal!.meetingPoint;
        // Asks for a new goal on a mismatch: a legend taken out of the loadout while heading for
        // PLAY gives false != true.
        return isLeavingTown ? kind != MeetingPoint.RIGHT_ENTRANCE : IsInLoadout() != (kind == MeetingPoint.PLAY);
    }

    bool IsInLoadout()
    {
        foreach (string position in Loadout.positionAbreviations)
            if (Loadout.GetChampionKeyFromPosition(position) == champion.Key)
                return true;
        return false;
    }

    TownMeetingPoint? GenerateLegendDestination() =>
        isLeavingTown ? GetMeetingPlace(MeetingPoint.RIGHT_ENTRANCE)
        : IsInLoadout() ? GetMeetingPlace(MeetingPoint.PLAY)
        : Dice.Pick(meetingPointsForGathering);

    /// <summary>
    /// The point used here is not stored as the goal, so ChooseGoal may pick another afterwards.
    /// </summary>
    Vector2 GenerateLegendStartingLocationInTown()
    {
        if (GenerateStartingMeetingPoint() is not { } start)
            return default;
        Log.Debug($"Meeting point position: {start.Place}");
        return generateClearRandomSpot(start);
    }

    // Newcomers come in through the gate.
    TownMeetingPoint? GenerateStartingMeetingPoint() =>
        townUnitPosition.forceRefresh || townUnitPosition.timeOfLastDecision == 0
            ? GetMeetingPlace(MeetingPoint.LEFT_ENTRANCE)
            : GenerateLegendDestination();

    TownMeetingPoint? GetMeetingPlace(MeetingPoint kind) => Array.Find(meetingPoints, point => point.meetingPoint == kind);
}
