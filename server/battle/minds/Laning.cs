using System.Numerics;

namespace Quorvale.Battlefield;

// The behaviour on a lane: stay behind the friendly creeps, attack the enemy's, and attack the tower when the wave has reached it.
sealed class Laning(Legend legend, Skill skill, Surroundings surroundings)
{
    const float Caution = 0.5f;

    // How far beyond the middle of its lane a legend goes alone: up to the foes' front tower.
    const float Depth = 9;

    readonly Side army = legend.Army;

    // A target, or else a place to wait.
    public (Unit?, Vector2) Find()
    {
        var lane = army.Lane(legend.Directives.Lane);
        if (
            surroundings.FoeTower is { CanBeHarmed: true } tower
            && surroundings.IsSafeToAttack(tower)
            && surroundings.Balance > 1
            && BestCreep(true) == null
        )
            return (tower, tower.Place);
        if (BestCreep(false) is { } creep)
            return (creep, creep.Place);
        // wait just outside the tower's range instead of walking in and out of it
        float way = MathF.Min(Front(lane), lane.Length / 2 + Depth);
        while (way > 0 && surroundings.IsUnderTowerFire(lane.At(legend.Side, way + Caution)))
            way -= Caution;
        return (null, lane.At(legend.Side, way));
    }

    Creep? BestCreep(bool onlyLastHits)
    {
        float damage = legend.Weapon.Damage;
        Creep? weak = null,
            strong = null;
        foreach (var creep in surroundings.FoeCreeps)
        {
            if (surroundings.IsUnderTowerFire(creep.Place) || !legend.Weapon.Reaches(creep, 2))
                continue;
            float blows = creep.BlowsLeft(damage);
            if (blows <= 1 && (weak == null || creep.Health < weak.Health))
                weak = creep;
            else if (blows > 1.6f && (strong == null || legend.DistanceTo(creep) < legend.DistanceTo(strong)))
                strong = creep;
        }
        if (weak != null && !legend.Battle.Dice.Chance(skill.MissesLastHits))
            return weak;
        return onlyLastHits ? null : strong;
    }

    // How far along the lane to stand: behind the foremost friendly creep, or at the foremost friendly tower.
    float Front(Lane lane)
    {
        float tower = 4,
            creep = 0;
        foreach (var unit in army.Towers)
            if (unit.Lane == lane)
                tower = MathF.Max(tower, lane.WayOf(legend.Side, unit.Place));
        foreach (var unit in legend.Battle.Units)
            if (unit is Creep && unit.Side == legend.Side && unit.IsAlive && lane.DistanceTo(unit.Place) < 2.5f)
                creep = MathF.Max(creep, lane.WayOf(legend.Side, unit.Place));
        float behind = MathF.Max(0.8f, legend.Rules.AttackRange - 1.5f);
        return creep > tower ? creep - behind : tower;
    }
}
