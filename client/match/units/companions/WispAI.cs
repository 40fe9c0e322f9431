// Hovers around a point of its parent and flies back when it has strayed too far.
public sealed class WispAI : Component
{
    public enum MovementState
    {
        Move,
        Idle,

        // Bobs up and down where it was made.
        Jiggle,
    }

    // Game units a second.
    const float idleSpeed = 1,
        movementSpeed = 2,
        randomMovement = 0.2f;

    // Half the height within which it bobs.
    const float difference = 0.1f;

    public MovementState movementState = MovementState.Idle;

    Vector2 point,
        destination;
    float radius;
    Vector3 startPosition;

    public void Setup(Vector3 startPoint, float pointRadius) => (point, radius) = (startPoint.AsVector2(), pointRadius);

    // It ends after this many seconds.
    public void Setup(float lifeTime) => Owner.Destroy(lifeTime);

    protected override void FirstStep() => startPosition = Owner.LocalPosition;

    protected override void Step()
    {
        Owner.LocalPosition += Time.Step * Velocity();
        var place = Owner.LocalPosition.AsVector2();
        if (movementState == MovementState.Move && Vector2.DistanceSquared(place, destination) < radius)
            movementState = MovementState.Idle;
        else if (movementState == MovementState.Idle && Vector2.DistanceSquared(place, point) > 2 * radius * radius)
        {
            movementState = MovementState.Move;
            destination = point + new Vector2(Upto(radius), Upto(radius));
        }
    }

    Vector3 Velocity()
    {
        var place = Owner.LocalPosition;
        switch (movementState)
        {
            case MovementState.Move:
                return movementSpeed * new Vector3(MathF.Sign(destination.X - place.X), MathF.Sign(destination.Y - place.Y), 0);
            case MovementState.Idle:
                return new(Upto(idleSpeed), Upto(idleSpeed), Upto(idleSpeed));
            default:
                float low = place.Y < startPosition.Y - difference ? 0 : -randomMovement,
                    high = place.Y > startPosition.Y + difference ? 0 : randomMovement;
                return new(0, Dice.Between(low, high), 0);
        }
    }

    static float Upto(float most) => Dice.Between(-most, most);
}
