// Moves the legend locally at once and reports the move to the server, which has the final say.
public sealed partial class ControlInterface
{
    static readonly Vector2 noDirectionSent = new(float.PositiveInfinity);

    readonly ObstacleAvoidance avoidance = new();

    float joystickClientUpdatesPerSecond;

    // How many seconds of movement each update predicts.
    float joystickServerInterpolationTime;

    // Game time.
    float lastJoystickUpdate;
    Vector2 lastDirSent;

    // The last goal that this client set. Any other goal is the server's: a dash, or the approach to a clicked enemy.
    Vector2 ownGoal;

    // From the keys, or else from the stick. Has length 1 or 0.
    public Vector2 Direction => KeyDirection() is var keys && keys != default ? keys : joystick.GetDirection().AsVector2();

    // Applies this frame's input to the legend.
    public void Steer()
    {
        if (!unit.Exists() || unit.isDead)
            return;
        var direction = Direction;
        if (direction != default)
            isMovingTowardsCloseTarget = hasIssuedAnAttackCommandAndAwaitingATarget = false;
        if (!isMovingTowardsCloseTarget)
            JoystickUpdate(unit, direction);
        ContinueAttacking(unit);
    }

    // In this very frame: a key that is still held from before does not count.
    public static bool IsWalkingKeyPressed() => WasPressed(Keys.W) || WasPressed(Keys.A) || WasPressed(Keys.S) || WasPressed(Keys.D);

    public static bool IsWalkingKeyHeld() => KeyDirection() != default;

    static bool WasPressed(Keys key) => Input.WasPressed(key) && !MatchWindow.IsAnyOpen;

    static bool IsHeld(Keys key) => Input.IsHeld(key) && !MatchWindow.IsAnyOpen;

    static Vector2 KeyDirection() =>
        new Vector2(
            IsHeld(Keys.D) ? 1
                : IsHeld(Keys.A) ? -1
                : 0,
            IsHeld(Keys.S) ? -1
                : IsHeld(Keys.W) ? 1
                : 0
        ).Unit;

    // `direction` has length 1, or is zero to stop.
    void JoystickUpdate(Unit unit, Vector2 direction)
    {
        movementIndicator.Owner.Position = unit.ShadowPosition;
        movementIndicator.AimToDirection(direction, unit.CanWalk());
        if (direction == default && unit.IsEmoting())
            return;
        bool walks = direction != default && unit.CanWalk();
        var way = walks ? avoidance.From(unit.position, direction, unit.actualSpeed * joystickServerInterpolationTime) : default;
        if (walks || unit.serverGoalPosition == ownGoal && ownGoal != unit.position)
        {
            ownGoal = unit.position + way;
            float seconds = way == default ? 0 : way.Length() / unit.actualSpeed;
            unit.UpdatePosition(ownGoal, seconds, unit.actualSpeed, isFromClient: true, isDash: false);
        }
        bool hasUpdate = unit.CanWalk() && (direction != default || lastDirSent != default);
        if (!hasUpdate || Time.Now - lastJoystickUpdate <= 1 / joystickClientUpdatesPerSecond)
            return;
        lastJoystickUpdate = Time.Now;
        lastDirSent = direction;
        unit.ControlJoystickMove(unit.position, way);
    }
}
