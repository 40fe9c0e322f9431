using Spell = Unit.Spell;

// Picks targets for spells that the player does not aim by hand.
static class SpellTargets
{
    // Added to the squared range, so that units just out of reach are also considered.
    const float autoCastLookRange = 3;

    // The nearest legend, or failing that the nearest other unit. Only zone spells may pick the caster.
    public static Unit? FindNearestTarget(Spell spell)
    {
        float reach = spell.range * spell.range + autoCastLookRange;
        bool isForOthers = spell.castType is not (Spell.CastType.zone or Spell.CastType.targetedZone);
        return FindNearest(spell, spell.unit.position, reach, reach - autoCastLookRange / 2, isForOthers ? spell.unit : null);
    }

    // Within a radius around a point.
    public static Unit? FindBestTarget(Spell spell, Vector2 point, float radius) =>
        FindNearest(spell, point, radius * radius, radius * radius);

    // The legend in range with the smallest share of its health.
    public static Unit? FindLowestHealthTarget(Spell spell)
    {
        Unit? weakest = null;
        float least = float.PositiveInfinity;
        foreach (var unit in Game.instance!.units.Values)
            if (IsValidTarget(spell, unit) && unit.isChampion && spell.IsInRange(unit) && unit.health / unit.maxHealth < least)
                (weakest, least) = (unit, unit.health / unit.maxHealth);
        return weakest;
    }

    static Unit? FindNearest(Spell spell, Vector2 point, float legendReach, float otherReach, Unit? except = null)
    {
        Unit? legend = null,
            other = null;
        foreach (var unit in Game.instance!.units.Values)
        {
            if (!IsValidTarget(spell, unit) || unit == except)
                continue;
            float distanceSquared = Vector2.DistanceSquared(unit.position, point);
            if (unit.isChampion && distanceSquared < legendReach)
                (legend, legendReach) = (unit, distanceSquared);
            else if (!unit.isChampion && distanceSquared < otherReach)
                (other, otherReach) = (unit, distanceSquared);
        }
        return legend ?? other;
    }

    // Spells have no effect on buildings.
    static bool IsValidTarget(Spell spell, Unit unit) =>
        unit.Exists()
        && !unit.isDead
        && !unit.Hidden
        && unit is not Building
        && unit.CanBeHarmed
        && spell.targetType switch
        {
            Spell.TargetType.ally => unit.isOwnedByUser,
            Spell.TargetType.enemy => !unit.isOwnedByUser,
            _ => true,
        };
}
