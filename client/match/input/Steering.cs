/// Moves the legend at once and tells the server, which lets it walk there too and has the last word.
public sealed partial class ControlInterface
{
    /// Game units. Who is so near to a wall slides along it; nobody comes nearer than the gap.
    const float Touching = 0.1f,
        Gap = 0.05f;

    static readonly Vector2 never = new(float.PositiveInfinity);

    float joystickClientUpdatesPerSecond;

    /// Seconds for which the legend's way is told ahead.
    float joystickServerInterpolationTime;

    /// Game time.
    float lastJoystickUpdate;
    Vector2 lastDirSent;

    /// What the player's hands do with the legend in this frame.
    public void Steer(Unit unit)
    {
        var direction = KeyDirection();
        if (direction == default)
            direction = joystick.GetDirection().AsVector2();
        if (direction != default)
            isMovingTowardsCloseTarget = hasIssuedAnAttackCommandAndAwaitingATarget = false;
        if (!isMovingTowardsCloseTarget)
            JoystickUpdate(unit, direction);
        GoOnAttacking(unit);
    }

    static Vector2 KeyDirection() =>
        new Vector2(
            Input.IsHeld(Keys.D) ? 1 : Input.IsHeld(Keys.A) ? -1 : 0,
            Input.IsHeld(Keys.S) ? -1 : Input.IsHeld(Keys.W) ? 1 : 0
        ).Unit;

    /// A step in a direction of length 1, or a halt.
    void JoystickUpdate(Unit unit, Vector2 direction)
    {
        movementIndicator.AimToDirection(unit, direction);
        bool rests = direction == default && (unit.IsEmoting() || lastDirSent == default && unit.serverGoalPosition == unit.position);
        if (rests || !unit.serverWalkState)
            return;
        float speed = unit.actualSpeed;
        var way = direction == default ? default : FreeWay(unit.position, direction, speed * joystickServerInterpolationTime);
        unit.UpdatePosition(unit.position + way, speed > 0 ? way.Length() / speed : 0, speed, isFromClient: true, isDash: false);
        if (Time.Now - lastJoystickUpdate <= 1 / joystickClientUpdatesPerSecond)
            return;
        (lastJoystickUpdate, lastDirSent) = (Time.Now, direction);
        unit.ControlJoystickMove(unit.position, way);
    }

    /// As far as nothing stands in the way; along a wall if need be.
    static Vector2 FreeWay(Vector2 from, Vector2 direction, float far)
    {
        if (Colliders.At(from) != null)
            return direction * far; // out of there
        if (Colliders.Ray(from, direction, far) is { Distance: < Touching } wall)
        {
            var along = new Vector2(-wall.Normal.Y, wall.Normal.X);
            direction = (along * Vector2.Dot(direction, along)).Unit;
        }
        if (Colliders.Ray(from, direction, far) is { } next)
            far = MathF.Max(0, next.Distance - Gap);
        return direction * far;
    }
}
