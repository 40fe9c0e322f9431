namespace Quorvale.Battlefield;

// The boss in the pond. The side that kills it gains health regeneration.
sealed class Crab(Battle battle, MapObject pond, MonsterGroup group)
    : Monster(battle, battle.Rules.Units[FixedUnits.Crab], pond.Place, group, battle.Plan.CrabFactor)
{
    public override bool IsBoss => true;

    protected override void Fall(Unit? by)
    {
        base.Fall(by);
        Battle.Sides[by!.Side].Give(EffectKind.Regeneration, Battle.Rules.Game.CrabRegeneration);
    }
}
