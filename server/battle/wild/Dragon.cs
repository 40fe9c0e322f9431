namespace Quorvale.Battlefield;

// Sleeps in its pit until it is attacked. Once it is beaten, the victors choose whether to slay or to capture it.
sealed class Dragon(Battle battle, MapObject pit, MonsterGroup group)
    : Monster(battle, battle.Rules.Units[FixedUnits.Dragon], pit.Place, group, battle.Plan.DragonFactor)
{
    public const string Sleep = "Sleep",
        Beaten = "Beaten";

    const string WakeUp = "wakeup";
    const float WakingTime = 2.9f;

    // Clients have to know that it is awake before it breathes fire, or they don't show the breath.
    const float Pause = 0.1f;

    Unit? victor;

    public override bool IsBoss => true;

    // The animation that overrides its normal ones, if any.
    public string? Pose { get; private set; } = Sleep;

    public bool IsAwake => Pose is not (Sleep or Beaten);

    // Its fire goes on for a while after the cast.
    bool IsBreathing =>
        Array.Exists(Spells, spell => spell.Cooldown - spell.TimeLeft < spell.Rules.CastTime + spell.Rules.Hits * spell.Rules.HitEvery);

    // The side that has beaten it.
    public int? BeatenBy => victor?.Side;

    public override bool CanBeHarmed => victor == null;

    // Gives the victors rage for a while.
    public void Slay()
    {
        if (victor == null || !IsAlive)
            return;
        Battle.Listener?.OnDragonDecided(this, isSlain: true);
        Battle.Sides[victor.Side].Give(EffectKind.Rage, Battle.Rules.Game.DragonRage);
        Die(victor);
    }

    // Turns it into a creep with half its health that fights for the victors on the middle lane.
    public void Capture()
    {
        if (victor == null || !IsAlive)
            return;
        Battle.Listener?.OnDragonDecided(this, isSlain: false);
        Battle.Listener?.OnRemoved(this);
        Battle.Add(new Creep(Battle, Rules, victor.Side, Battle.Sides[victor.Side].Lane("mid"), Place, default, 1, healthShare: 0.5f));
        Die(victor);
    }

    protected override void Think()
    {
        if (victor != null)
            return;
        base.Think();
        if (Pose != null || Target != null || Movement.IsWalking || IsBreathing)
            return;
        SetPose(Sleep);
        Battle.Listener?.OnDragonAsleep(this);
    }

    protected override void Act()
    {
        if (victor == null)
            base.Act();
    }

    protected override void OnHarmed(Unit by, float damage)
    {
        base.OnHarmed(by, damage);
        if (Pose != Sleep)
            return;
        SetPose(WakeUp);
        BusyUntil = Battle.Time + WakingTime + Pause;
        Battle.After(WakingTime, () => SetPose(victor == null ? null : Beaten));
        Battle.Listener?.OnDragonWoken(this);
    }

    protected override void Fall(Unit? by)
    {
        Health = 1;
        Stats[Stat.HealthRegen] = 0;
        victor = by;
        Movement.Abort();
        SetPose(Beaten);
        Effects.Add(EffectKind.Stun, Rules.TimeTillAutomaticallyWillBeCaptured); // it breathes no more fire
        Battle.Listener?.OnDragonBeaten(this, by!);
        Battle.After(Rules.TimeTillAutomaticallyWillBeCaptured, Capture);
    }

    void Die(Unit by)
    {
        Health = 0;
        Battle.Sides[by.Side].DragonsBeaten++;
        base.Fall(by);
    }

    void SetPose(string? pose)
    {
        Pose = pose;
        MarkChanged();
    }
}
