// An arrow at the feet of the steered legend that points where it goes.
public sealed class MovementIndicator : Component
{
    // Lies flat on the ground.
    public required SceneObject rotationPoint;

    // Where the player steered last.
    public Vector2 CurrentDirection { get; set; } = Vector2.UnitX;

    // No direction, or a legend that cannot walk: no arrow.
    public void AimToDirection(Unit unit, Vector2 direction)
    {
        Owner.Active = direction != default && unit.serverWalkState;
        if (!Owner.Active)
            return;
        CurrentDirection = direction;
        Owner.Position = unit.ShadowPosition;
        rotationPoint.LocalAngle = MathF.Atan2(direction.Y / Game.ELLIPSE_RATIO, direction.X) * 180 / MathF.PI;
    }

    public void TurnOff() => Owner.Active = false;
}
