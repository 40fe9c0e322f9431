// Draws the particles of a healing beam into its end: the older one is, the nearer it comes.
public sealed class ParticleAttraction : Component
{
    // Its particles must not move with their object.
    public required Particles myParticleSystem;

    HealBeamEffect? beam;

    protected override void FirstStep() => beam = Owner.FindAbove<HealBeamEffect>();

    protected override void LateStep()
    {
        if (!beam.Exists())
            return;
        var destination = beam.impactParticles.Position.AsVector2();
        foreach (ref var particle in myParticleSystem.Alive)
            particle.Position = Vector2.Lerp(destination, particle.Position, Sixtieths.Left(1 - particle.Age / particle.Life));
    }
}
