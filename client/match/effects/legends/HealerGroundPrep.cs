// A circle of light that comes and goes where a healer's circle begins.
public sealed class HealerGroundPrep : Component
{
    // Opacity gained or lost per second.
    const float Speed = 0.5f;

    // Seconds until it starts to fade out.
    public float timeToFade = 1;
    public required Sprite circle;

    float elapsedTime;

    protected override void Activated()
    {
        elapsedTime = 0;
        circle.Color = circle.Color with { A = 0 };
    }

    protected override void Step()
    {
        elapsedTime += Time.Step;
        float change = (elapsedTime < timeToFade ? Speed : -Speed) * Time.Step;
        circle.Color = circle.Color with { A = MathF.Max(0, circle.Color.A + change) };
    }
}
