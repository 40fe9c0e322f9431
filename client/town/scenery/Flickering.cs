// The glow of a window or a fire.
sealed class Flickering(Sprite glow, Color color) : Component
{
    const float Strength = 0.3f,
        Flicker = 0.08f;

    /// <summary>
    /// A random offset keeps several glows from flickering in step.
    /// </summary>
    readonly float start = Dice.Between(0, 100);

    protected override void Step()
    {
        float time = Time.Now + start,
            flicker = (MathF.Sin(time * 7.3f) + MathF.Sin(time * 11.9f + 2)) / 2;
        // `flicker` stays between -1 and 1, so the alpha stays between 0.276 and 0.324.
        glow.Color = color with { A = Strength * (1 + Flicker * flicker), Glow = 1 };
    }
}
