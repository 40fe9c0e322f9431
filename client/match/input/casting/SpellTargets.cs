using Spell = Unit.Spell;

// Whom a spell goes to when the player leaves that to the game.
static class SpellTargets
{
    // Added to the square of a spell's range: it also looks at those who are nearly in reach.
    const float autoCastLookRange = 3;

    // The nearest legend, or without one the nearest other unit. Nobody leaps to where he stands.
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
            if (IsMeant(spell, unit) && unit.isChampion && spell.IsInRange(unit) && unit.health / unit.maxHealth < least)
                (weakest, least) = (unit, unit.health / unit.maxHealth);
        return weakest;
    }

    static Unit? FindNearest(Spell spell, Vector2 point, float legendReach, float otherReach, Unit? except = null)
    {
        Unit? legend = null,
            other = null;
        foreach (var unit in Game.instance!.units.Values)
        {
            if (!IsMeant(spell, unit) || unit == except)
                continue;
            float far = Vector2.DistanceSquared(unit.position, point);
            if (unit.isChampion && far < legendReach)
                (legend, legendReach) = (unit, far);
            else if (!unit.isChampion && !unit.IsTower() && far < otherReach)
                (other, otherReach) = (unit, far);
        }
        return legend ?? other;
    }

    static bool IsMeant(Spell spell, Unit unit) =>
        unit.Exists()
        && !unit.isDead
        && !unit.Hidden
        && spell.targetType switch
        {
            Spell.TargetType.ally => unit.isOwnedByUser,
            Spell.TargetType.enemy => !unit.isOwnedByUser,
            _ => true,
        };
}
