/// A boat at its rope.
sealed class Rocking : Component
{
    const float Height = 0.05f,
        Seconds = 3.2f,
        Degrees = 1.5f;

    float rest,
        start;

    protected override void Created()
    {
        rest = Owner.LocalPosition.Y;
        start = Random.Shared.NextSingle() * Seconds;
    }

    protected override void Step()
    {
        float turn = (Time.Now + start) * MathF.Tau / Seconds;
        Owner.LocalPosition = Owner.LocalPosition with { Y = rest + Height / 2 * MathF.Sin(turn) };
        Owner.LocalAngle = Degrees * MathF.Sin(turn + 1);
    }
}
