// Pulls the particles of a healing beam towards its end, more strongly as they age. They vanish with the beam.
public sealed class ParticleAttraction : Component
{
    // Must simulate in world space.
    public required Particles myParticleSystem;

    HealBeamEffect? beam;

    protected override void FirstStep() => beam = Owner.FindAbove<HealBeamEffect>();

    protected override void LateStep()
    {
        if (!beam.Exists())
            return;
        if (beam.endLine)
        {
            myParticleSystem.Stop();
            myParticleSystem.Clear();
            return;
        }
        var destination = beam.impactParticles.Position.AsVector2();
        foreach (ref var particle in myParticleSystem.Alive)
            particle.Position = Vector2.Lerp(destination, particle.Position, Sixtieths.Decay(1 - particle.Age / particle.Life));
    }
}
