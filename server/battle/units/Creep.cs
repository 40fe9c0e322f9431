/*
 * Steers one creep through two overrides: Think settles on a target or, without one, walks on
 * along the lane, and Act fights whatever target is left. Defend can replace that target from
 * outside, and for a few seconds Think then keeps it even out of reach. Both ways of gaining a
 * target demand that it is near the lane.
 */
using System.Numerics;

namespace Quorvale.Battlefield;

// Marches down its lane and hits the nearest foe.
sealed class Creep : Unit
{
    const float Sight = 4.5f,
        ProvokedSeconds = 3,
        Stride = 2;

    // How far from the middle of its lane it goes for a fight.
    const float Verge = 1;

    readonly Lane lane;
    readonly Vector2 offset;
    readonly float factor;
    Unit? target;
    float provokedUntil;

    // `offset` is the creep's sideways distance from the middle of the lane.
    public Creep(Battle battle, UnitRules rules, int side, Lane lane, Vector2 place, Vector2 offset, float factor, float healthShare = 1)
        : base(battle, rules, side, place)
    {
        this.lane = lane;
        this.offset = offset;
        this.factor = factor;
        Stats.Add(rules.Base);
        // Only full minutes count, so a creep made at 150 seconds gets 2, and it gains no more as
        // it ages. The factor below scales this growth too.
        Stats.Add(rules.PerMinute, (int)(battle.Time / 60));
        Stats[Stat.Health] *= factor;
        Health = FullHealth * healthShare;
    }

    public override float DamageFactor => factor;

    protected override void Think()
    {
        if (target?.IsHiddenFrom(Side) == true)
            target = null;
        bool isProvoked = Battle.Time < provokedUntil && target is { IsAlive: true };
        // A target within reach is kept even when another foe comes nearer.
        if (!isProvoked && (target is not { IsAlive: true, CanBeHarmed: true } || !Weapon.Reaches(target)))
            target = NearestFoe();
        // The goal lies a stride beyond its own progress, so it moves ahead with the creep.
        if (target == null)
            Movement.WalkTo(lane.At(Side, lane.WayOf(Side, Place) + Stride) + offset);
    }

    protected override void Act()
    {
        if (target is { IsAlive: true })
            Fight(target);
    }

    public override void Defend(Legend friend, Unit from)
    {
        if (from is Legend && DistanceTo(from) < Sight && IsByTheRoad(from))
        {
            target = from;
            provokedUntil = Battle.Time + ProvokedSeconds;
        }
    }

    bool IsByTheRoad(Unit foe) => foe is Building || lane.DistanceTo(foe.Place) < Verge + Rules.AttackRange + foe.Radius;

    Unit? NearestFoe()
    {
        Unit? nearest = null;
        float least = Sight;
        foreach (var unit in Battle.Units)
        {
            if (
                unit.Side != 1 - Side
                || MathF.Abs(unit.Place.X - Place.X) > Sight + 1
                || !unit.IsAlive
                || !unit.CanBeHarmed
                || unit.IsHiddenFrom(Side)
                || !IsByTheRoad(unit)
            )
                continue;
            // A wide foe counts as nearer: distance 5 with radius 1 gives 4, which is within
            // Sight.
            float far = DistanceTo(unit) - unit.Radius;
            if (far < least)
                (nearest, least) = (unit, far);
        }
        return nearest;
    }
}
