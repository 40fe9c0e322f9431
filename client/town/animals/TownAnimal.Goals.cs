/*
 * Picks a meeting point as the animal's goal, finds a free spot near it and sends the navigation
 * agent there. Init in the other half of the class fills the meeting points and calls Setup; after
 * that, Step calls UpdateAndMoveToGoal in every frame, which mostly decides between a new goal, a
 * small move around the present one and nothing. Touches skip that decision and call
 * GenerateDestination and GoToGoal directly.
 */
using static TownMeetingPoint;

// Chooses where an animal goes.
public sealed partial class TownAnimal
{
    // Half the width that it needs beside a legend, in game units.
    const float HalfWidth = 0.3f;

    const int MostRetries = 50;

    TownMeetingPoint[] meetingPointsForGathering = [];
    AnimalUnitPosition townUnitPosition = new();
    /// <summary>
    /// Kept after the agent has been sent off, so that Activated can send it to the same spot again
    /// when the town reappears.
    /// </summary>
    Vector2 destination;

    // An animal's walking state. Nobody saves it.
    public sealed class AnimalUnitPosition : WalkingState
    {
        public NavigationAgent? agent;

        public bool ShouldMiniMove() => agent is { IsOnMesh: true } && ShouldMove();
    }

    /// <summary>
    /// Runs at Init and again whenever the walking state needs repair. The animal is put at a
    /// random meeting point without walking there, and the goal is dealt with afterwards.
    /// </summary>
    void Setup()
    {
        if (GenerateDestination() is { } start)
            agent.Warp(generateClearRandomSpot(start));
        townUnitPosition.Decided();
        townUnitPosition.currentPosition = Owner.Position;
        UpdateAndMoveToGoal(isSpawning: true);
    }

    void UpdateAndMoveToGoal(bool isSpawning)
    {
        if (NeedsGoalRefresh())
        {
            townUnitPosition.goal = GenerateDestination();
            townUnitPosition.Decided();
            GoToGoal();
        }
        else if (townUnitPosition.goal is { } goal && (isSpawning || townUnitPosition.ShouldMiniMove()))
        {
            townUnitPosition.Moved();
            // A spawning animal that still has a goal walks only if it is more than 3 units away
            // from it; nearer ones stay where they are.
            if (!isSpawning || Vector2.Distance(goal.Place, Owner.Position.AsVector2()) > 3)
                GoToGoal();
        }
        else
            return;
        townUnitPosition.currentPosition = Owner.Position;
    }

    /// <summary>
    /// Waits for the loadout and the champions to load. A goal at PLAY is replaced at the next
    /// step, and since the draw may hit PLAY again, this repeats until another point comes up.
    /// </summary>
    bool NeedsGoalRefresh() =>
        State.loadout.HasState()
        && State.champions.HasState()
        && meetingPointsForGathering.Length > 0
        && (townUnitPosition.ShouldUpdateGoal() || townUnitPosition.goal!.meetingPoint == MeetingPoint.PLAY);

    TownMeetingPoint? GenerateDestination()
    {
        // Lets the animal turn towards its new goal at once, without waiting for minFlipTime.
        currentFlipTime = 0;
        return meetingPointsForGathering.Length > 0 ? Dice.Pick(meetingPointsForGathering) : null;
    }

    void GoToGoal()
    {
        if (townUnitPosition.goal is not { } goal)
            return;
        destination = generateClearRandomSpot(goal);
        if (!agent.GoTo(destination))
            Log.WarnOnce("An animal finds no way through the town");
    }

    // Looks further and further around the meeting point for a spot where no legend stands.
    Vector2 generateClearRandomSpot(TownMeetingPoint point)
    {
        float radius = point.size;
        var spot = generateRandomSpot(radius);
        // The radius grows only after a retry, so with a size of 2 the tries look within 2, 2, 3,
        // 4.5 and so on.
        for (int i = 0; i < MostRetries && !CheckIfSpotClear(spot); i++, radius *= 1.5f)
            spot = generateRandomSpot(radius);
        // Checked again because the loop may also end by running out of retries. The taken spot is
        // then used all the same, so the animal still has somewhere to go.
        if (!CheckIfSpotClear(spot))
            Log.WarnOnce($"No animal finds a free spot around {point.Place}");
        return spot;

        Vector2 generateRandomSpot(float within) => TownUnit.generateRandomSpot(agent.Mesh, point.Place, within) ?? point.Place;
    }

    static bool CheckIfSpotClear(Vector2 spot) => TownUnit.RoomAt(spot, HalfWidth) >= 1;
}
