// Gives parts of a spell the colour of the side that cast it.
public sealed class SideTint : Component
{
    public static readonly Color Own = "#2FA8FF",
        Enemy = "#FF5A4D";

    public required Particles[] clouds;

    Color color = Own;

    public void Show(bool isOwn) => color = isOwn ? Own : Enemy;

    // Particles get their colour when they are born, and their settings belong to all copies.
    protected override void LateStep()
    {
        foreach (var cloud in clouds)
        foreach (ref var particle in cloud.Alive)
            particle.Color = color;
    }
}
