// A hit effect in the colour of the team that fired. Its pictures are white.
public sealed class TowerBoltHit : Component
{
    static readonly Gradient allySpikesColor = SideProjectile.Glow("#FFFFFF", SideTint.Own),
        allyFireCurveColor = SideProjectile.Glow("#8FD6FF", SideTint.Own),
        allyNova = Flash("#8FD6FF"),
        enemySpikesColor = SideProjectile.Glow("#FFFFFF", SideTint.Enemy),
        enemyFireCurveColor = SideProjectile.Glow("#FFB09A", SideTint.Enemy),
        enemyNova = Flash("#FFB09A");

    // Streaks, splinters and the flash in the middle.
    public required Particles spikes,
        fireCurve,
        nova;

    static Gradient Flash(Color color) =>
        new()
        {
            { 0, Color.White },
            { 0.5f, color },
            { 1, color.Fade(0) },
        };

    public void Setup(bool isAlly)
    {
        spikes.Colors = isAlly ? allySpikesColor : enemySpikesColor;
        fireCurve.Colors = isAlly ? allyFireCurveColor : enemyFireCurveColor;
        nova.Colors = isAlly ? allyNova : enemyNova;
    }
}
