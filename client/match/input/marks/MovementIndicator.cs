// An arrow at the controlled legend's feet that points in its walking direction.
public sealed class MovementIndicator : Component
{
    // Lies flat on the ground.
    public required SceneObject rotationPoint;

    // Where the player steered last.
    public Vector2 CurrentDirection { get; set; } = Vector2.UnitX;

    // Hides the arrow if there is no direction or the legend cannot walk.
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
