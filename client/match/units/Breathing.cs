// Grows and shrinks a little, so that it is seen among all that moves.
sealed class Breathing(float share, float seconds) : Component
{
    Vector3 atRest;

    protected override void Created() => atRest = Owner.LocalScale;

    protected override void Step() => Owner.LocalScale = atRest * (1 + share * MathF.Sin(Time.Now * MathF.Tau / seconds));
}
