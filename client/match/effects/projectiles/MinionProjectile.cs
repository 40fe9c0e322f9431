// The shot of a ranged creep.
public sealed class MinionProjectile(string art) : SideProjectile(art)
{
    const float InFrontOfUnit = 0.01f,
        InFrontOfAll = -1;

    protected override void PlaceHit(SceneObject effect, Unit? unit)
    {
        effect.Position = new(Owner.X, Owner.Y, unit == null ? InFrontOfAll : unit.Owner.Position.Z - InFrontOfUnit);
        effect.LocalAngle = Dice.Whole(0, 360);
    }
}
