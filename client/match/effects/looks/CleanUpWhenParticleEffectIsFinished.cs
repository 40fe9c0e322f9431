/// Ends a lasting effect so that its last pieces finish their life.
public sealed class CleanUpWhenParticleEffectIsFinished : Component
{
    const float Afterglow = 3;

    /// Seconds.
    public float systemLifespan = 2;

    /// Stopped with that of its own object.
    public Particles[] extraParticleSystems = [];

    protected override void Step()
    {
        systemLifespan -= Time.Step;
        if (systemLifespan >= 0)
            return;
        Owner.Find<Particles>()?.Stop();
        foreach (var system in extraParticleSystems)
            system.Stop();
        Owner.Destroy(Afterglow);
        Destroy();
    }
}
