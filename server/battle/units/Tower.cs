namespace Quorvale.Battlefield;

// Shoots creeps before legends, but switches to a legend that attacks a friendly legend in range.
// Successive hits on a target grow stronger.
class Tower(Battle battle, UnitRules rules, int side, MapObject spot) : Building(battle, rules, side, spot)
{
    Unit? aimed;
    int blows;

    public Unit? Target { get; private set; }

    // The lane that it guards; null for a core.
    public Lane? Lane { get; } = rules.Key == FixedUnits.Core ? null : battle.Map.Lanes.Values.MinBy(lane => lane.DistanceTo(spot.Place));

    public bool IsFront => Spot.Modifier == "Front";

    // It shows its attacks as a beam in place of bolts.
    public bool HasLaser { get; set; } = rules.Key == FixedUnits.Core;

    public override bool CanBeHarmed =>
        base.CanBeHarmed && (IsFront || !Battle.Sides[Side].Towers.Any(tower => tower.IsFront && tower.Lane == Lane));

    public override float DamageFactor => base.DamageFactor * Rules.Heat[Math.Min(blows, Rules.Heat.Length - 1)];

    protected override void Think()
    {
        if (Target is not { IsAlive: true } || Target.IsHiddenFrom(Side) || !Weapon.Reaches(Target))
            Target = Nearest<Creep>() ?? Nearest<Legend>();
    }

    protected override void Act()
    {
        if (Target == null || !Weapon.IsReady)
            return;
        if (aimed != Target)
        {
            aimed = Target;
            blows = 0;
        }
        Weapon.Strike(Target);
        blows++;
    }

    public override void Defend(Legend friend, Unit from)
    {
        if (from is Legend && Target is not Legend && Weapon.Reaches(from))
            Target = from;
    }

    protected override void Fall(Unit? by)
    {
        base.Fall(by);
        Battle.Sides[Side].Lose(this);
    }

    Unit? Nearest<T>()
        where T : Unit
    {
        Unit? nearest = null;
        float least = float.MaxValue;
        foreach (var unit in Battle.Units)
        {
            if (unit is not T || !unit.IsAlive || !unit.IsFoeOf(this) || unit.IsHiddenFrom(Side))
                continue;
            float far = Ellipse.SquaredDistance(Place, unit.Place);
            if (far < least && Weapon.Reaches(unit))
                (nearest, least) = (unit, far);
        }
        return nearest;
    }
}
