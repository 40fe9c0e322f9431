// Slides back and forth on the water and fades at the turning points.
sealed class Ripple(Sprite wave) : Component
{
    const float Seconds = 5,
        Reach = 0.3f;

    readonly float start = Dice.Between(0, Seconds);
    float middle;

    protected override void Created() => middle = Owner.LocalPosition.X;

    protected override void Step()
    {
        float turn = (Time.Now + start) * MathF.Tau / Seconds;
        Owner.LocalPosition = Owner.LocalPosition with { X = middle + Reach / 2 * MathF.Sin(turn) };
        wave.Color = Color.White.Fade(0.6f + 0.3f * MathF.Cos(2 * turn));
    }
}
