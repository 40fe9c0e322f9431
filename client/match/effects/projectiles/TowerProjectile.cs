// The bolt of a tower.
public sealed class TowerProjectile(string art) : SideProjectile(art)
{
    const float InFrontOfBolt = 0.01f;

    protected override void PlaceHit(SceneObject effect, Unit? unit) => effect.Position = Owner.Position - new Vector3(0, 0, InFrontOfBolt);
}
