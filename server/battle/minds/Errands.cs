using System.Numerics;

namespace Quorvale.Battlefield;

// What a legend does while it waits: it hits the creeps and clears the camps around its place, one after the other.
sealed class Errands(Legend legend)
{
    // How far from the place the creeps may be.
    const float CreepDistance = 12;

    Unit? target;

    // Null if there is nothing to do, or if the legend hasn't come to its place yet. `isFree` says that it may begin with another camp.
    public Unit? Find(Vector2 place, float campDistance, bool isThere, bool isFree)
    {
        isThere |= target != null;
        if (target == null || !IsWorthIt(target))
            target = isThere ? legend.Battle.Units.Where(IsWorthIt).MinBy(legend.DistanceTo) : null;
        return target;

        bool IsWorthIt(Unit unit) =>
            unit.IsAlive
            && unit.IsFoeOf(legend)
            && Ellipse.Distance(unit.Place, place) < (unit is Creep ? CreepDistance : campDistance)
            && (unit is Creep || (unit is Monster { IsBoss: false } && (isFree || unit == target)))
            && !legend.Army.Other.Towers.Any(tower => tower.Weapon.Reaches(unit));
    }
}
