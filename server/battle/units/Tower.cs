namespace Quorvale.Battlefield;

// Shoots creeps first, then legends; at once a legend that strikes one of its own side's in reach. It aims better with every blow.
class Tower(Battle battle, UnitRules rules, int side, MapObject spot) : Building(battle, rules, side, spot)
{
    Unit? aimed;
    int blows;

    public Unit? Target { get; private set; }

    // The road that it guards. A core guards them all.
    public Lane? Lane { get; } = rules.Key == "nexus" ? null : battle.Map.Lanes.Values.MinBy(lane => lane.DistanceTo(spot.Place));

    public bool IsFront => Spot.Modifier == "Front";

    public override bool CanBeHarmed =>
        base.CanBeHarmed && (IsFront || !Battle.Sides[Side].Towers.Any(tower => tower.IsFront && tower.Lane == Lane));

    public override float Force => base.Force * Rules.Heat[Math.Min(blows, Rules.Heat.Length - 1)];

    protected override void Think()
    {
        if (Target is not { IsAlive: true } || !Weapon.Reaches(Target))
            Target = Nearest<Creep>() ?? Nearest<Legend>();
    }

    protected override void Act()
    {
        if (Target == null || !Weapon.IsReady)
            return;
        if (aimed != Target)
            (aimed, blows) = (Target, 0);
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
            if (unit is not T || !unit.IsAlive || !unit.IsFoeOf(this))
                continue;
            float far = Ellipse.SquaredDistance(Place, unit.Place);
            if (far < least && Weapon.Reaches(unit))
                (nearest, least) = (unit, far);
        }
        return nearest;
    }
}
