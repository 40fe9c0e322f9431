namespace Quorvale.Battlefield;

// The heart of a base. One back tower must be down before it can be harmed; its fall ends the battle.
sealed class Core(Battle battle, UnitRules rules, int side, MapObject spot) : Tower(battle, rules, side, spot)
{
    public override bool CanBeHarmed => Battle.Sides[Side].HasOpenBase;

    protected override void Fall(Unit? by)
    {
        base.Fall(by);
        Battle.End(1 - Side);
    }
}
