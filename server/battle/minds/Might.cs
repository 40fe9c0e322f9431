namespace Quorvale.Battlefield;

// A guess at how much a unit weighs in a fight: how long it stands, times how hard it hits.
static class Might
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
