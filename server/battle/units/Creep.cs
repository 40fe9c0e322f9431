using System.Numerics;

namespace Quorvale.Battlefield;

// Marches down its lane and hits the nearest foe.
sealed class Creep : Unit
{
    const float Sight = 4.5f,
        StaysDrawn = 3,
        Stride = 2;

    readonly Lane lane;
    readonly Vector2 file;
    readonly float factor;
    Unit? target;
    float drawnUntil;

    // `file` is the creep's own place in the row, beside the middle of the lane.
    public Creep(Battle battle, UnitRules rules, int side, Lane lane, Vector2 place, Vector2 file, float factor, float healthShare = 1)
        : base(battle, rules, side, place)
    {
        (this.lane, this.file, this.factor) = (lane, file, factor);
        Stats.Add(rules.Base);
        Stats.Add(rules.PerMinute, (int)(battle.Time / 60));
        Stats[Stat.Health] *= factor;
        Health = FullHealth * healthShare;
    }

    public override float Force => factor;

    protected override void Think()
    {
        bool isDrawn = Battle.Time < drawnUntil && target is { IsAlive: true };
        if (!isDrawn && (target is not { IsAlive: true, CanBeHarmed: true } || !Weapon.Reaches(target)))
            target = NearestFoe();
        if (target == null)
            Legs.WalkTo(lane.At(Side, lane.WayOf(Side, Place) + Stride) + file);
    }

    protected override void Act()
    {
        if (target is { IsAlive: true })
            Fight(target);
    }

    public override void Defend(Legend friend, Unit from)
    {
        if (from is Legend && DistanceTo(from) < Sight)
            (target, drawnUntil) = (from, Battle.Time + StaysDrawn);
    }

    Unit? NearestFoe()
    {
        Unit? nearest = null;
        float least = Sight;
        foreach (var unit in Battle.Units)
        {
            if (unit.Side != 1 - Side || MathF.Abs(unit.Place.X - Place.X) > Sight + 1 || !unit.IsAlive || !unit.CanBeHarmed)
                continue;
            float far = DistanceTo(unit) - unit.Radius;
            if (far < least)
                (nearest, least) = (unit, far);
        }
        return nearest;
    }
}
