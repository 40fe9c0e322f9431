// A burst in the colours of the side that fired.
public sealed class TowerBoltHit : Component
{
    public required SceneObject ally,
        enemy;

    public void Setup(bool isAlly) => (ally.Active, enemy.Active) = (isAlly, !isAlly);
}
