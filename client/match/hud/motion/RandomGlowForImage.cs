// Lets the element's image light up at odd moments, and die down again.
public sealed class RandomGlowForImage : Component
{
    // It dies down with this share of its speed.
    const float Dying = 0.8f;

    public required float minOpacity,
        maxOpacity;

    // Seconds, and opacity a second.
    public float maxTimeBetween = 4,
        glowSpeed = 1;

    Image glow = null!;

    // Seconds until it lights up; it does so while none are left.
    float elapsedTime;

    protected override void FirstStep() => (glow, elapsedTime) = (Owner.Image, Dice.Between(0, maxTimeBetween));

    protected override void Step()
    {
        elapsedTime -= Time.Step;
        float opacity = glow.Color.A + (elapsedTime > 0 ? -Dying : 1) * glowSpeed * Time.Step;
        if (elapsedTime <= 0 && opacity >= maxOpacity)
            elapsedTime = Dice.Between(0, maxTimeBetween);
        glow.Color = glow.Color with { A = Math.Clamp(opacity, minOpacity, maxOpacity) };
    }
}
