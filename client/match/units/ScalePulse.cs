// Gently grows and shrinks its object so that it stands out.
sealed class ScalePulse(float share, float seconds) : Component
{
    Vector3 atRest;

    protected override void Created() => atRest = Owner.LocalScale;

    protected override void Step() => Owner.LocalScale = atRest * (1 + share * MathF.Sin(Time.Now * MathF.Tau / seconds));
}
