namespace Quorvale.Battlefield;

// Where creeps come from. Nothing harms it, but the cages that goblins have in its place are worth a look inside.
sealed class Barracks(Battle battle, UnitRules rules, int side, MapObject spot) : Building(battle, rules, side, spot)
{
    public override bool CanBeHarmed => Rules.Gold > 0;
}
