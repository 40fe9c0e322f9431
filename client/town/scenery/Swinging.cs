/// Hangs and swings by so many degrees to each side.
sealed class Swinging(float degrees, float seconds) : Component
{
    protected override void Step() => Owner.LocalAngle = degrees * MathF.Sin(Time.Now * MathF.Tau / seconds);
}
