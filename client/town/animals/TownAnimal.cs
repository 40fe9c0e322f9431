using static Animal;

// An animal on its walks through the town. When it is touched, it starts and dashes away.
public sealed partial class TownAnimal : Component
{
    const float SprintFactor = 3,
        SlowestWalk = 0.02f;

    // In the air a bird is in front of everybody in the street.
    const float FlightDepth = 5;

    public required Animal unit;
    public required NavigationAgent agent;

    // Units per second.
    public float baseSpeed = 0.4f;

    // The size of the model.
    public float scale = 0.25f;

    // Minimum seconds between two flips of direction.
    public float minFlipTime = 0.4f;

    float currentFlipTime;
    bool isStanding,
        isSprinting,
        isTapped;

    // The town was switched off, because a menu covered it.
    bool windowOpened;

    public void Init(TownMeetingPoint[] meetingPoints)
    {
        meetingPointsForGathering = [.. meetingPoints.Where(point => point.isGatheringPoint)];
        townUnitPosition = new() { agent = agent };
        agent.Speed = baseSpeed * (1 + Dice.Between(-0.1f, 0.11f));
        Setup();
    }

    protected override void Step()
    {
        if (townUnitPosition.NeedsRepair())
            Setup();
        if (isSprinting)
            SlowDown();
        UpdateAndMoveToGoal(isSpawning: false);
        currentFlipTime -= Time.Step;
        if (agent.IsOnMesh && !isTapped)
            ShowMovement(agent.Velocity);
    }

    void SlowDown()
    {
        agent.Speed = MathF.Max(baseSpeed, agent.Speed - baseSpeed * Time.Step);
        isSprinting = agent.Speed > baseSpeed;
    }

    void ShowMovement(Vector2 velocity)
    {
        float speed = velocity.Length();
        if (speed > SlowestWalk)
        {
            unit.PlaySpineAnimation(
                unit.spineAnimation,
                unit.walkAnimations[0],
                loop: true,
                speed: agent.Speed * unit.walkAnimationModifier
            );
            isStanding = false;
            Face(velocity.X);
        }
        else if (speed < SlowestWalk && !isStanding)
        {
            unit.PlaySpineAnimation(unit.spineAnimation, Dice.Pick(unit.standAnimations), loop: true, speed: Dice.Between(0.8f, 1.1f));
            isStanding = true;
        }
    }

    void Face(float direction)
    {
        float side = direction < 0 ? -scale : scale;
        if (currentFlipTime > 0 || unit.Owner.LocalScale.X == side)
            return;
        unit.Owner.LocalScale = unit.Owner.LocalScale with { X = side };
        currentFlipTime = minFlipTime;
    }

    public void AnimalTapped()
    {
        isTapped = true;
        agent.Stop();
        agent.Velocity = default;
        unit.spineAnimation.Skeleton.Clear();
        var start = unit.PlaySpineAnimation(unit.spineAnimation, unit.touchAnimation, loop: true, resetIfAlreadyPlaying: true);
        unit.BeenTouched();
        Cancel(Reroute);
        After(1.1f * (start?.AnimationEnd ?? 0), Reroute);
        currentFlipTime = 0;
    }

    // Runs to another part of the town.
    void Reroute()
    {
        GoElsewhere();
        agent.Speed = SprintFactor * baseSpeed;
        isSprinting = true;
    }

    // For the birds in front of a building that has been touched.
    public void CheckCurrentBuilding(TownMeetingPoint.MeetingPoint building)
    {
        if (townUnitPosition.goal?.meetingPoint != building)
            return;
        GoElsewhere();
        agent.Speed = baseSpeed;
    }

    void GoElsewhere()
    {
        agent.Resume();
        townUnitPosition.goal = GenerateDestination();
        GoToGoal();
        isTapped = false;
    }

    protected override void LateStep()
    {
        bool isInFlight = unit.animalType == AnimalType.Bird && unit.Owner.LocalPosition.Y > 0;
        TownLayering.SetDepth(Owner, isInFlight ? Owner.Y - FlightDepth : Owner.Y);
    }

    protected override void Activated()
    {
        if (!windowOpened)
            return;
        windowOpened = false;
        if (unit.animalType == AnimalType.Bird)
            GoToGoal();
        else
            agent.GoTo(destination); // the agent lost its path
    }

    protected override void Deactivated() => windowOpened = true;

    protected override void Paused(bool paused)
    {
        if (!paused)
            townUnitPosition.Moved(); // or all animals would move at once after the pause
    }
}
