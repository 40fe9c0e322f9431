namespace Quorvale.Battlefield;

// Estimates a unit's strength in a fight from how much damage it can take and how much it deals.
static class CombatPower
{
    public static float Of(Unit unit)
    {
        return MathF.Sqrt(Endurance(unit) * Hits(unit));
    }

    // Seconds that the unit withstands these foes.
    public static float SecondsAgainst(Unit unit, IEnumerable<Unit> foes) => Endurance(unit) / (foes.Sum(Hits) + 1);

    static float Endurance(Unit unit) => unit.Health * (1 + (unit.Stats[Stat.Armor] + unit.Stats[Stat.MagicResist]) / 200);

    // The damage of a second.
    static float Hits(Unit unit)
    {
        float hits = unit.Weapon.Damage * unit.AttackSpeed * (1 + unit.Stats[Stat.CriticalChance]);
        return unit is Legend legend ? hits + 12 * legend.Level + legend.Stats[Stat.AbilityPower] * 0.3f : hits;
    }

    public static float Of(IEnumerable<Unit> units) => units.Sum(Of);
}
