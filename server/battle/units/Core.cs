namespace Quorvale.Battlefield;

// A base's main building. It is invulnerable until a back tower has fallen, and its destruction ends the battle.
sealed class Core(Battle battle, UnitRules rules, int side, MapObject spot) : Tower(battle, rules, side, spot)
{
    public override bool CanBeHarmed => base.CanBeHarmed && Battle.Sides[Side].HasOpenBase;

    protected override void Fall(Unit? by)
    {
        base.Fall(by);
        Battle.End(1 - Side);
    }
}
