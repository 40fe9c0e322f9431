/// <summary>
/// Draws a particle system's duration once, at creation, after raising a negative minimum to 0 and
/// the maximum to at least the minimum.
/// </summary>
public sealed class RandomParticleEffectDuration : Component
{
    public Particles? particleSystem;

    // Seconds.
    public float minDuration = 2.5f,
        maxDuration = 3.1f;

    protected override void Created()
    {
        minDuration = MathF.Max(minDuration, 0);
        maxDuration = MathF.Max(maxDuration, minDuration);
        particleSystem?.Settings = particleSystem.Settings with { Duration = Dice.Between(minDuration, maxDuration) };
    }
}
