// An arrow at the controlled legend's feet that points in its walking direction.
public sealed class MovementIndicator : Component
{
    const float Scale = 0.56f;

    // Lies flat on the ground.
    public required SceneObject rotationPoint;

    // Where the player steered last.
    public Vector2 CurrentDirection { get; set; } = Vector2.UnitX;

    // Hides the arrow if there is no direction or the legend cannot walk.
    public void AimToDirection(Vector2 direction, bool canWalk)
    {
        if (direction == default || !canWalk)
        {
            TurnOff();
            return;
        }
        TurnOn();
        ChangeScale(Scale);
        CurrentDirection = direction;
        AimToDirection(MathF.Atan2(direction.Y / Game.ELLIPSE_RATIO, direction.X) * 180 / MathF.PI);
    }

    // In degrees.
    public void AimToDirection(float angle) => rotationPoint.LocalAngle = angle;

    public void ChangeScale(float scale) => rotationPoint.LocalScale = new(scale);

    public void TurnOn() => Owner.Active = true;

    public void TurnOff() => Owner.Active = false;
}
