// Rotates clockwise at `speed` degrees per second.
sealed class Turning(float speed) : Component
{
    protected override void Step() => Owner.LocalAngle = -Time.Now * speed % 360;
}
