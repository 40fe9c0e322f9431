// The shot of a ranged creep.
public sealed class MinionProjectile(string art) : SideProjectile(art)
{
    const float BeforeUnit = 0.01f,
        BeforeAll = -1;

    protected override void PlaceHit(SceneObject effect, Unit? unit)
    {
        effect.Position = new(Owner.X, Owner.Y, unit == null ? BeforeAll : unit.Owner.Position.Z - BeforeUnit);
        effect.LocalAngle = Dice.Whole(0, 360);
    }
}
