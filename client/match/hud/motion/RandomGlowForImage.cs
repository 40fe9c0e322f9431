// Makes the element's image glow at random intervals.
public sealed class RandomGlowForImage : Component
{
    // The fade-out speed relative to `glowSpeed`.
    const float FadeOutFactor = 0.8f;

    public required float minOpacity,
        maxOpacity;

    // The longest pause in seconds, and the opacity gained per second.
    public float maxTimeBetween = 4,
        glowSpeed = 1;

    Image glow = null!;

    // Seconds until the next glow. The image brightens while this is zero or less.
    float elapsedTime;

    protected override void FirstStep()
    {
        glow = Owner.Image;
        elapsedTime = Dice.Between(0, maxTimeBetween);
    }

    protected override void Step()
    {
        elapsedTime -= Time.Step;
        float opacity = glow.Color.A + (elapsedTime > 0 ? -FadeOutFactor : 1) * glowSpeed * Time.Step;
        if (elapsedTime <= 0 && opacity >= maxOpacity)
            elapsedTime = Dice.Between(0, maxTimeBetween);
        glow.Color = glow.Color with { A = Math.Clamp(opacity, minOpacity, maxOpacity) };
    }
}
