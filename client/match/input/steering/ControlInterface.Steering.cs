// Moves the legend at once and tells the server, which lets it walk there too and has the last word.
public sealed partial class ControlInterface
{
    static readonly Vector2 never = new(float.PositiveInfinity);

    float joystickClientUpdatesPerSecond;

    // Seconds for which the legend's way is told ahead.
    float joystickServerInterpolationTime;

    // Game time.
    float lastJoystickUpdate;
    Vector2 lastDirSent;

    // Where this client has sent the legend last. Other goals are the server's: a dash, or the way to a foe that was clicked on.
    Vector2 ownGoal;

    // By the keys or else by the stick, with length 1 or 0.
    public Vector2 Direction => KeyDirection() is var keys && keys != default ? keys : joystick.GetDirection().AsVector2();

    // What the player's hands do with the legend in this frame.
    public void Steer()
    {
        if (!unit.Exists() || unit.isDead)
            return;
        var direction = Direction;
        if (direction != default)
            isMovingTowardsCloseTarget = hasIssuedAnAttackCommandAndAwaitingATarget = false;
        if (!isMovingTowardsCloseTarget)
            JoystickUpdate(unit, direction);
        GoOnAttacking(unit);
    }

    static Vector2 KeyDirection() =>
        new Vector2(
            Input.IsHeld(Keys.D) ? 1
                : Input.IsHeld(Keys.A) ? -1
                : 0,
            Input.IsHeld(Keys.S) ? -1
                : Input.IsHeld(Keys.W) ? 1
                : 0
        ).Unit;

    // A step in a direction of length 1, or a halt.
    void JoystickUpdate(Unit unit, Vector2 direction)
    {
        movementIndicator.AimToDirection(unit, direction);
        if (direction == default && unit.IsEmoting())
            return;
        bool walks = direction != default && unit.serverWalkState;
        var way = walks ? FreeWay.From(unit.position, direction, unit.actualSpeed * joystickServerInterpolationTime) : default;
        if (walks || unit.serverGoalPosition == ownGoal && ownGoal != unit.position)
        {
            ownGoal = unit.position + way;
            float seconds = way == default ? 0 : way.Length() / unit.actualSpeed;
            unit.UpdatePosition(ownGoal, seconds, unit.actualSpeed, isFromClient: true, isDash: false);
        }
        bool isNews = unit.serverWalkState && (direction != default || lastDirSent != default);
        if (!isNews || Time.Now - lastJoystickUpdate <= 1 / joystickClientUpdatesPerSecond)
            return;
        (lastJoystickUpdate, lastDirSent) = (Time.Now, direction);
        unit.ControlJoystickMove(unit.position, way);
    }
}
