namespace Quorvale.Battlefield;

// A unit fixed on the map that regenerates while it is not attacked.
abstract class Building : Unit
{
    const float RegeneratesAfter = 10;

    // Scales the time at which buildings start to crumble, as single-lane battles are shorter.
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

    public override float DamageFactor => factor;

    // Buildings take more and more damage late in a battle, so that every battle ends.
    protected override float DamageTakenFactor =>
        MathF.Pow(Battle.Rules.Game.CrumblePerMinute, MathF.Max(0, Battle.Time / pace - Battle.Rules.Game.CrumbleFrom) / 60);

    public override void Step()
    {
        Stats[Stat.HealthRegen] = Battle.Time - harmedAt > RegeneratesAfter ? Rules.Base[Stat.HealthRegen] : 0;
        base.Step();
    }

    // Makes the building invulnerable for some seconds.
    public bool Fortify(float seconds)
    {
        safeUntil = Battle.Time + seconds;
        return true;
    }

    protected override void OnHarmed(Unit by, float damage) => harmedAt = Battle.Time;
}
