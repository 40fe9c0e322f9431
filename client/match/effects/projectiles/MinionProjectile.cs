// The shot of a ranged creep.
public sealed class MinionProjectile(string art) : SideProjectile(art)
{
    protected override void PlaceHit(SceneObject effect, Unit? unit) => PlaceAtHit(effect, unit);
}
