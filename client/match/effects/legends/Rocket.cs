// Shoots up, loses its way, finds it again and makes for its target. In place of a speed it has the seconds that it takes.
public sealed class Rocket : Projectile
{
    // Game units a second.
    const float FirstSpeed = 4,
        MostSpeed = 5;

    // Shares of its time: it begins to turn, sees its target, and goes straight at the latest.
    const float Turns = 0.25f,
        Sees = 0.6f,
        Straight = 0.8f;

    // How hard it turns, and how hard its target pulls.
    const float Turn = 12,
        Pull = 2;

    // It heads for its target well enough.
    const float Aimed = 0.1f;

    float timeLeftToHitTarget,
        timeTillHitTarget;
    bool isInCrazyMode;
    Vector2 velocity;

    // 1 when it was fired to the right.
    int rotationDirection;

    public override void Init(in FlightPlan plan, Fields? data = null)
    {
        base.Init(plan, data);
        (timeLeftToHitTarget, timeTillHitTarget, isInCrazyMode) = (plan.Speed, plan.Speed, true);
        rotationDirection = plan.End.X >= plan.Start.X ? 1 : -1;
        velocity = new Vector2(rotationDirection, 5).Unit * FirstSpeed;
    }

    protected override void Fly()
    {
        if (Game.FindUnit(targetUnitId) is { } target)
            endPosition = target.position;
        timeLeftToHitTarget -= Time.Step;
        if (timeLeftToHitTarget <= 0)
        {
            Impact(null, 1);
            return;
        }
        float share = 1 - timeLeftToHitTarget / timeTillHitTarget;
        var way = isInCrazyMode ? Wander(share) : endPosition - startPosition;
        if (!isInCrazyMode)
            position = Vector2.Lerp(startPosition, endPosition, share);
        PlaceAt(Height(1 - timeLeftToHitTarget / moveSpeed, endZ));
        Owner.Angle = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
    }

    // Gives back where it heads.
    Vector2 Wander(float share)
    {
        var goal = (endPosition - position).Unit;
        if (share > Sees)
            velocity += goal * (Pull * Time.Step);
        if (share > Turns)
            velocity += new Vector2(-velocity.Y, velocity.X) * (Turn * rotationDirection * Time.Step);
        if (velocity.Length() > MostSpeed)
            velocity = velocity.Unit * MostSpeed;
        position += velocity * Time.Step;
        if (share > Straight || share > Sees && Vector2.Distance(velocity.Unit, goal) < Aimed)
            (isInCrazyMode, startPosition, timeTillHitTarget) = (false, position, timeLeftToHitTarget);
        return velocity;
    }
}
