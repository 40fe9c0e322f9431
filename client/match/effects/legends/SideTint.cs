// Tints parts of a spell effect in the caster's team colour.
public sealed class SideTint : Component
{
    public static readonly Color Own = "#2FA8FF",
        Enemy = Palette.Foe;

    public required Particles[] clouds;

    Color color = Own;

    public void Show(bool isOwn) => color = isOwn ? Own : Enemy;

    // Tints each particle, because the particle settings are shared by all copies of the effect.
    protected override void LateStep()
    {
        foreach (var cloud in clouds)
        foreach (ref var particle in cloud.Alive)
            particle.Color = color;
    }
}
