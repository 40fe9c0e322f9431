// A hit effect in the colour of the team that fired.
public sealed class TowerBoltHit : Component
{
    public required SceneObject ally,
        enemy;

    public void Setup(bool isAlly)
    {
        ally.Active = isAlly;
        enemy.Active = !isAlly;
    }
}
