namespace Quorvale.Battlefield;

// A unit fixed on the map that regenerates while it is not attacked.
abstract class Building : Unit
{
    const float RegeneratesAfter = 10;

    readonly float factor;
    float harmedAt = float.NegativeInfinity,
        safeUntil;

    protected Building(Battle battle, UnitRules rules, int side, MapObject spot)
        : base(battle, rules, side, spot.Place)
    {
        Spot = spot;
        factor = battle.Plan.Sides[side].TowerFactor;
        Stats.Add(rules.Base);
        Stats[Stat.Health] = MathF.Round(Stats[Stat.Health] * factor); // clients know whole numbers, and a whole cage shows no bar
        Health = FullHealth;
    }

    public MapObject Spot { get; }

    public bool IsUnderAttack => Battle.Time - harmedAt < 1;

    public override bool CanBeHarmed => Battle.Time >= safeUntil;

    public override float DamageFactor => factor;

    protected override float DamageTakenFactor => Buildings.Decay(Battle);

    public override void Step()
    {
        Stats[Stat.HealthRegen] = Battle.Time - harmedAt > RegeneratesAfter ? Rules.Base[Stat.HealthRegen] : 0;
        base.Step();
    }

    public void Repair() => Health = FullHealth;

    // Makes the building invulnerable for some seconds.
    public bool Fortify(float seconds)
    {
        safeUntil = Battle.Time + seconds;
        return true;
    }

    protected override void OnHarmed(Unit by, float damage) => harmedAt = Battle.Time;
}
