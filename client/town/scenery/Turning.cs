// Turns for ever, clockwise, so many degrees a second.
sealed class Turning(float speed) : Component
{
    protected override void Step() => Owner.LocalAngle = -Time.Now * speed % 360;
}
