// Launches upwards, loops, then homes in on its target. The flight plan's speed holds its flight time in seconds.
public sealed class Rocket : Projectile
{
    // Game units per second.
    const float LaunchSpeed = 4;
    public float maxSpeedOfRocket = 5;

    // The height at both ends of its arc.
    const float LowestHeight = 0.4f;

    // Fractions of the flight time at which it starts to turn, starts to home in, and at the latest flies straight.
    const float TurnsAt = 0.25f,
        HomesAt = 0.6f,
        StraightAt = 0.8f;

    // The turn rate, and the acceleration towards the target.
    const float TurnRate = 12,
        HomingAcceleration = 2;

    // It flies straight once its direction is this close to that of the target.
    const float AimTolerance = 0.1f;

    Unit? cannoneer;
    float timeLeftToHitTarget,
        timeTillHitTarget;
    bool isInCrazyMode;
    Vector2 velocity;

    // 1 when it was fired to the right, -1 to the left.
    int rotationDirection;

    public override void Init(in FlightPlan plan, Fields? data = null)
    {
        base.Init(plan with { Source = -1 }, data); // it flies on without its cannoneer
        cannoneer = Game.FindUnit(plan.Source);
        timeLeftToHitTarget = plan.Speed;
        timeTillHitTarget = plan.Speed;
        isInCrazyMode = true;
        rotationDirection = plan.End.X >= plan.Start.X ? 1 : -1;
        velocity = new Vector2(rotationDirection, 5).Unit * LaunchSpeed;
    }

    protected override void Step()
    {
        launchDelay -= Time.Step;
        if (launchDelay > 0)
        {
            if (cannoneer.Exists() && IsInterrupted(cannoneer))
                Remove(false);
            return;
        }
        Launch();
        Fly();
    }

    protected override void Fly()
    {
        if (Game.FindUnit(targetUnitId) is { } target)
            endPosition = target.Owner.Position.AsVector2();
        timeLeftToHitTarget -= Time.Step;
        if (timeLeftToHitTarget <= 0)
        {
            Impact(null, 1);
            return;
        }
        float share = 1 - timeLeftToHitTarget / timeTillHitTarget;
        var way = isInCrazyMode ? Wander(share) : Home(share);
        float flown = 1 - timeLeftToHitTarget / moveSpeed;
        PlaceAt(LowestHeight + flown * (1 - flown));
        Owner.Angle = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
    }

    // Moves it along the loop and returns its velocity.
    Vector2 Wander(float share)
    {
        var goal = (endPosition - position).Unit;
        if (share > HomesAt)
            velocity += goal * (HomingAcceleration * Time.Step);
        if (share > TurnsAt)
            velocity += new Vector2(-velocity.Y, velocity.X) * (TurnRate * rotationDirection * Time.Step);
        if (velocity.Length() > maxSpeedOfRocket)
            velocity = velocity.Unit * maxSpeedOfRocket;
        position += velocity * Time.Step;
        bool isAimed = share > HomesAt && Vector2.Distance(velocity.Unit, goal) < AimTolerance;
        if (isAimed)
            Log.Debug("Exit early");
        if (isAimed || share > StraightAt)
        {
            isInCrazyMode = false;
            startPosition = position;
            timeTillHitTarget = timeLeftToHitTarget;
        }
        return velocity;
    }

    // Moves it along the straight way to its target, which it returns.
    Vector2 Home(float share)
    {
        position = Vector2.Lerp(startPosition, endPosition, share);
        return endPosition - startPosition;
    }
}
