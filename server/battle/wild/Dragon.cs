namespace Quorvale.Battlefield;

/// Sleeps in its pit until somebody wakes it. Beaten, it waits for its fate: to be slain, or to march for those who beat it.
sealed class Dragon(Battle battle, MapObject pit, Company company)
    : Monster(battle, battle.Rules.Units["riverDragon"], pit.Place, company, battle.Plan.DragonFactor)
{
    public override bool IsGreat => true;
    public bool IsAsleep { get; private set; } = true;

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
        IsAsleep = false;
        base.IsHarmedBy(by, damage);
    }

    protected override void Fall(Unit? by)
    {
        Health = 1;
        BeatenBy = by!.Side;
        Legs.Stop();
        Battle.Audience?.Beats(this);
        Battle.After(Rules.TimeTillAutomaticallyWillBeCaptured, Capture);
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
