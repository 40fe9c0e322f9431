// Pauses a particle effect some time after it appears, which leaves its particles lying where they are.
sealed class LootboxParticleCleanUp : Component
{
    public required Particles particles;
    public float timeToStop = 4;

    float timeToStopParticles;
    bool currencyActive;

    protected override void Activated()
    {
        timeToStopParticles = timeToStop;
        currencyActive = true;
    }

    protected override void Step()
    {
        if (!currencyActive)
            return;
        timeToStopParticles -= Time.Step;
        if (timeToStopParticles > 0)
            return;
        particles.Pause();
        currencyActive = false;
    }
}
