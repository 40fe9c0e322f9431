// Stops a lasting effect's emitters and removes it later, so that the last particles can play to their end.
public sealed class CleanUpWhenParticleEffectIsFinished : Component
{
    const float LingerTime = 3;

    // Seconds.
    public float systemLifespan = 2;

    // Stopped together with the object's own particle system.
    public Particles[] extraParticleSystems = [];

    float left;
    bool hasStopped;

    // Overrides the lifetime until the next activation.
    public void EndAfter(float seconds) => left = seconds;

    protected override void Activated()
    {
        left = systemLifespan;
        hasStopped = false;
    }

    protected override void Step()
    {
        left -= Time.Step;
        if (left >= 0 || hasStopped)
            return;
        hasStopped = true;
        Owner.Find<Particles>()?.Stop();
        foreach (var system in extraParticleSystems)
            system.Stop();
        ObjectPoolable.RemoveAfter(this, LingerTime);
    }
}
