namespace Quorvale.Battlefield;

// Owns the pond. Whoever beats it gets its health.
sealed class Crab(Battle battle, MapObject pond, Company company)
    : Monster(battle, battle.Rules.Units["riverMonster"], pond.Place, company, battle.Plan.CrabFactor)
{
    public override bool IsGreat => true;

    protected override void Fall(Unit? by)
    {
        base.Fall(by);
        Battle.Sides[by!.Side].Give(EffectKind.Regeneration, Battle.Rules.Game.CrabRegeneration);
    }
}
