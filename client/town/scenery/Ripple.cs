/// Slides to and fro on the water, paler at the turns.
sealed class Ripple : Component
{
    const float Seconds = 5,
        Reach = 0.3f;

    float middle,
        start;

    protected override void Created()
    {
        middle = Owner.LocalPosition.X;
        start = Random.Shared.NextSingle() * Seconds;
    }

    protected override void Step()
    {
        float wave = MathF.Sin((Time.Now + start) * MathF.Tau / Seconds);
        Owner.LocalPosition = Owner.LocalPosition with { X = middle + wave * Reach / 2 };
        Owner.Find<Sprite>()!.Color = Color.White.Fade(0.6f + 0.3f * MathF.Cos((Time.Now + start) * 2 * MathF.Tau / Seconds));
    }
}
