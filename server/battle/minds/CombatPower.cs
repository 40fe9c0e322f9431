namespace Quorvale.Battlefield;

// Estimates a unit's strength in a fight from how much damage it can take and how much it deals.
static class CombatPower
{
    public static float Of(Unit unit)
    {
        float stands = unit.Health * (1 + (unit.Stats[Stat.Armor] + unit.Stats[Stat.MagicResist]) / 200);
        float hits = unit.Weapon.Damage * unit.AttackSpeed * (1 + unit.Stats[Stat.CriticalChance]);
        if (unit is Legend legend)
            hits += 12 * legend.Level + legend.Stats[Stat.AbilityPower] * 0.3f;
        return MathF.Sqrt(stands * hits);
    }

    public static float Of(IEnumerable<Unit> units) => units.Sum(Of);
}
