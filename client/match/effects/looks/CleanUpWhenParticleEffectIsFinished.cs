// Ends a lasting effect so that its last pieces finish their life.
public sealed class CleanUpWhenParticleEffectIsFinished : Component
{
    const float Afterglow = 3;

    // Seconds.
    public float systemLifespan = 2;

    // Stopped with that of its own object.
    public Particles[] extraParticleSystems = [];

    float left;
    bool hasStopped;

    // For this time only.
    public void EndAfter(float seconds) => left = seconds;

    protected override void Activated() => (left, hasStopped) = (systemLifespan, false);

    protected override void Step()
    {
        left -= Time.Step;
        if (left >= 0 || hasStopped)
            return;
        hasStopped = true;
        Owner.Find<Particles>()?.Stop();
        foreach (var system in extraParticleSystems)
            system.Stop();
        ObjectPoolable.RemoveAfter(this, Afterglow);
    }
}
