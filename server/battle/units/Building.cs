namespace Quorvale.Battlefield;

// Stands where the map puts it, and mends when it is left alone.
abstract class Building : Unit
{
    const float MendsAfter = 10;

    // One lane is fought out sooner than three.
    const float ShareForOneLane = 0.35f;

    readonly float factor,
        pace;
    float harmedAt = float.NegativeInfinity,
        safeUntil;

    protected Building(Battle battle, UnitRules rules, int side, MapObject spot)
        : base(battle, rules, side, spot.Place)
    {
        Spot = spot;
        factor = battle.Plan.Sides[side].TowerFactor;
        pace = battle.Plan.IsSingleLane ? ShareForOneLane : 1;
        Stats.Add(rules.Base);
        Stats[Stat.Health] *= factor;
        Health = FullHealth;
    }

    public MapObject Spot { get; }

    public bool IsUnderAttack => Battle.Time - harmedAt < 1;

    public override bool CanBeHarmed => Battle.Time >= safeUntil;

    public override float Force => factor;

    // No battle shall last for ever.
    protected override float Frailty =>
        MathF.Pow(Battle.Rules.Game.CrumblePerMinute, MathF.Max(0, Battle.Time / pace - Battle.Rules.Game.CrumbleFrom) / 60);

    public override void Step()
    {
        Stats[Stat.HealthRegen] = Battle.Time - harmedAt > MendsAfter ? Rules.Base[Stat.HealthRegen] : 0;
        base.Step();
    }

    // Nothing harms it for some seconds.
    public bool Fortify(float seconds)
    {
        safeUntil = Battle.Time + seconds;
        return true;
    }

    protected override void IsHarmedBy(Unit by, float damage) => harmedAt = Battle.Time;
}
