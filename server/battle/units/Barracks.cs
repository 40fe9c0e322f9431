namespace Quorvale.Battlefield;

// Where creeps come from. Barracks are invulnerable, but the goblins' cages that replace them can be destroyed for gold.
sealed class Barracks(Battle battle, UnitRules rules, int side, MapObject spot) : Building(battle, rules, side, spot)
{
    public override bool CanBeHarmed => Rules.Gold > 0;
}
