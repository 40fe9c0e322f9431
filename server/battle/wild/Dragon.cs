namespace Quorvale.Battlefield;

/// Sleeps in its pit until somebody wakes it. Beaten, it waits for its fate: to be slain, or to march for those who beat it.
sealed class Dragon(Battle battle, MapObject pit, Company company)
    : Monster(battle, battle.Rules.Units["riverDragon"], pit.Place, company, battle.Plan.DragonFactor)
{
    public const string Sleep = "Sleep";

    const string WakeUp = "wakeup";
    const float WakingTime = 2.9f;

    public override bool IsGreat => true;

    /// An animation that it is kept in.
    public string? Pose { get; private set; } = Sleep;

    /// The side that has beaten it.
    public int? BeatenBy { get; private set; }

    public override bool CanBeHarmed => BeatenBy == null;

    /// Its side fights harder for a while.
    public void Slay()
    {
        if (Die() is { } winners)
            winners.Give(EffectKind.Rage, Battle.Rules.Game.DragonRage);
    }

    /// With half its health it walks down the middle.
    public void Capture()
    {
        if (BeatenBy != null)
            Battle.Audience?.Leaves(this);
        if (Die() is { } winners)
            Battle.Add(new Creep(Battle, Rules, winners.Index, winners.Lane("mid"), Place, default, 1, healthShare: 0.5f));
    }

    protected override void Act()
    {
        if (BeatenBy == null)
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
        BeatenBy = by!.Side;
        Legs.Stop();
        Battle.Audience?.Beats(this);
        Battle.After(Rules.TimeTillAutomaticallyWillBeCaptured, Capture);
    }

    void TakeOn(string? pose)
    {
        Pose = pose;
        Touch();
    }

    Side? Die()
    {
        if (BeatenBy is not { } side || !IsAlive)
            return null;
        Health = 0;
        Battle.Sides[side].DragonsBeaten++;
        base.Fall(Battle.Sides[side].Legends[0]);
        return Battle.Sides[side];
    }
}
