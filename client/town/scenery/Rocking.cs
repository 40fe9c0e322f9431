// Rocks a moored boat.
sealed class Rocking(float height, float seconds) : Component
{
    const float Degrees = 1.5f;

    readonly float start = Dice.Between(0, seconds);
    float rest;

    /// <summary>
    /// The boat must already be in its place here, as every later height is measured from it.
    /// </summary>
    protected override void Created() => rest = Owner.LocalPosition.Y;

    protected override void Step()
    {
        float turn = (Time.Now + start) * MathF.Tau / seconds;
        Owner.LocalPosition = Owner.LocalPosition with { Y = rest + height / 2 * MathF.Sin(turn) };
        // The tilt runs one radian ahead of the lift.
        Owner.LocalAngle = Degrees * MathF.Sin(turn + 1);
    }
}
