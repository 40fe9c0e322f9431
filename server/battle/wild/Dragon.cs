namespace Quorvale.Battlefield;

// Sleeps in its pit until somebody wakes it. Beaten, it waits for its fate: to be slain, or to march for those who beat it.
sealed class Dragon(Battle battle, MapObject pit, Company company)
    : Monster(battle, battle.Rules.Units["riverDragon"], pit.Place, company, battle.Plan.DragonFactor)
{
    public const string Sleep = "Sleep";

    const string WakeUp = "wakeup";
    const float WakingTime = 2.9f;

    Unit? victor;

    public override bool IsGreat => true;

    // An animation that it is kept in.
    public string? Pose { get; private set; } = Sleep;

    // The side that has beaten it.
    public int? BeatenBy => victor?.Side;

    public override bool CanBeHarmed => victor == null;

    // Its victors fight harder for a while.
    public void Slay()
    {
        if (victor == null || !IsAlive)
            return;
        Battle.Sides[victor.Side].Give(EffectKind.Rage, Battle.Rules.Game.DragonRage);
        Die(victor);
    }

    // With half its health it walks down the middle for its victors.
    public void Capture()
    {
        if (victor == null || !IsAlive)
            return;
        Battle.Audience?.Leaves(this);
        Battle.Add(new Creep(Battle, Rules, victor.Side, Battle.Sides[victor.Side].Lane("mid"), Place, default, 1, healthShare: 0.5f));
        Die(victor);
    }

    protected override void Think()
    {
        if (victor != null)
            return;
        base.Think();
        if (Pose != null || Target != null || Legs.IsWalking)
            return;
        TakeOn(Sleep);
        Battle.Audience?.Soothes(this);
    }

    protected override void Act()
    {
        if (victor == null)
            base.Act();
    }

    protected override void IsHarmedBy(Unit by, float damage)
    {
        base.IsHarmedBy(by, damage);
        if (Pose != Sleep)
            return;
        TakeOn(WakeUp);
        BusyUntil = Battle.Time + WakingTime;
        Battle.After(WakingTime, () => TakeOn(null));
        Battle.Audience?.Wakes(this);
    }

    protected override void Fall(Unit? by)
    {
        Health = 1;
        Stats[Stat.HealthRegen] = 0;
        victor = by;
        Legs.Collapse();
        Battle.Audience?.Beats(this);
        Battle.After(Rules.TimeTillAutomaticallyWillBeCaptured, Capture);
    }

    void Die(Unit by)
    {
        Health = 0;
        Battle.Sides[by.Side].DragonsBeaten++;
        base.Fall(by);
    }

    void TakeOn(string? pose)
    {
        Pose = pose;
        Touch();
    }
}
