// Swings as if somebody had just hit it.
public sealed class DojoPunchingBag : Component
{
    public float speed = 3;

    // Degrees to each side.
    public float sway = 10;

    protected override void Step() => Owner.LocalAngle = -sway * MathF.Sin(Time.Now * speed);
}
