/*
 * Runs a hero through the battle by tying its helpers together. `Growth`, `Bag` and training feed
 * `StatCalculator`, and `RefreshAndGain` carries a changed maximum over to current health and
 * mana. `Think` and `Act` pass control to the player's `Steering` or to the `Mind`, as
 * `Directives` says. Death is a pause: `Fall` clears the running state and queues `ComeBack`,
 * which returns the hero through `Rise`.
 */
using System.Numerics;
using Quorvale.Api.Model;

namespace Quorvale.Battlefield;

// A hero of one side. A player may steer it; otherwise its `Mind` plays it.
sealed class Legend : Unit
{
    readonly LegendPlan plan;
    readonly Mind mind;

    public Legend(Battle battle, LegendPlan plan, Side side, int number)
        : base(battle, battle.Rules.Units[plan.Class], side.Index, StartOf(side, number))
    {
        this.plan = plan;
        Army = side;
        Start = Place;
        Commander = side.Commanders[plan.Commander];
        Growth = new(this);
        Bag = new(this);
        StatCalculator = new(this, plan.Training ?? new());
        RecentAttackers = new(this);
        Directives = new(this, plan.Lane);
        Recall = new(this);
        Spells = [.. Rules.Spells.Select((spell, slot) => new Spell(this, spell, slot))];
        if (plan.LegendSpell != null && battle.Rules.LegendSpells.TryGetValue(plan.LegendSpell, out var own))
            LegendSpell = new(this, own, Spell.LegendSlot);
        mind = new(this, side.Plan.Skill);
        // Reads the level, the bag and the army, so those must be set by now; `Rise` comes after
        // it because it fills up to the computed maximums.
        StatCalculator.Refresh();
        Rise(1);
    }

    public string Key => plan.Key;
    public override string Name => plan.Name;
    public Side Army { get; }
    public Vector2 Start { get; }
    public Commander Commander { get; }

    public Growth Growth { get; }
    public Bag Bag { get; }
    public StatCalculator StatCalculator { get; }
    public RecentAttackers RecentAttackers { get; }
    public Directives Directives { get; }
    public Recall Recall { get; }
    public Tally Tally { get; } = new();

    // The computer player's plan, for developers.
    public string Thought => mind.Thought;

    // The extra spell chosen before the battle, in addition to the class's spells.
    public Spell? LegendSpell { get; }

    public override int Level => Growth.Level;
    public override float DamageFactor => Army.Plan.LegendDamageFactor;

    public float FullMana => Stats[Stat.Mana];
    public bool IsAtHome => Ellipse.Distance(Place, Army.Core.Place) <= Battle.Rules.Game.BaseRadius;

    // Seconds that a full recovery at the base takes, and how much of them is left; none away from the base.
    public float RestTime => 1 / Battle.Rules.Game.BaseRegenerationShare;
    /// <summary>
    /// The emptier of the two decides: at 40% health and 70% mana, 60% of `RestTime` is left.
    /// </summary>
    public float RestLeft => IsAlive && IsAtHome ? (1 - MathF.Min(Health / FullHealth, Mana / FullMana)) * RestTime : 0;

    // The battle times of the last death and of the respawn after it.
    public float FellAt { get; private set; } = float.NegativeInfinity;
    public float RisesAt { get; private set; }

    // True until the legend walks, attacks or casts.
    public bool IsEmoting { get; private set; }

    public override void Step()
    {
        base.Step();
        if (!IsAlive)
            return;
        // This can only clear the flag, and `Emote` stops the legend first so that it isn't
        // cleared at once.
        IsEmoting &= !Movement.IsWalking && !IsBusy;
        StatCalculator.Step();
        Mana = MathF.Min(FullMana, Mana + Stats[Stat.ManaRegen] * Battle.StepTime);
        if (IsAtHome)
            Rest();
    }

    public void Emote()
    {
        if (!plan.HasEmote)
            return;
        Movement.Stop();
        IsEmoting = IsAlive;
    }

    // Recalculates the stats. Current health and mana change by as much as their maximums do.
    public void RefreshAndGain()
    {
        // The old maximums must be read before the refresh. With 300 of 500 health, a new maximum
        // of 560 gives 360; a lower maximum leaves a living legend at least 1.
        float health = FullHealth,
            mana = FullMana;
        StatCalculator.Refresh();
        if (IsAlive)
            Health = Math.Clamp(Health + FullHealth - health, 1, FullHealth);
        Mana = Math.Clamp(Mana + FullMana - mana, 0, FullMana);
    }

    public void Earn(float gold, Unit fallen, bool isLastHit)
    {
        // The gold goes to the commander, who pays in `Bag.Buy`; the legend only keeps count.
        Commander.Earn(gold);
        Tally.GoldEarned += gold;
        Battle.Listener?.OnGoldEarned(this, fallen, gold, isLastHit);
    }

    public override void OnAttackLanded(Unit target, float damage)
    {
        // Life steal counts the attack's own damage, not the magic damage added below.
        Heal(damage * Stats[Stat.LifeSteal]);
        float magic = Stats[Stat.AbilityPower] * Rules.AttackPowerRatio;
        if (Effects.Has(EffectKind.ElvenArcherBurnActivated))
            magic += SpellStrength.OfBurningArrow(Effects.Amount(EffectKind.ElvenArcherBurnActivated)).Of(AsCaster);
        if (magic > 0)
            target.Harm(magic * DamageFactor, DamageType.Magic, this);
    }

    protected override void Think()
    {
        // Consumables, deliveries and the recall go on whether a player or the `Mind` is in
        // charge.
        Bag.Use();
        Recall.Watch();
        if (Directives.IsSteered)
            mind.Forget();
        else
            mind.Think();
    }

    protected override void Act()
    {
        if (Directives.IsSteered)
            Directives.Steering.Act();
        else
            mind.Act();
    }

    protected override void OnHarmed(Unit by, float damage)
    {
        Tally.DamageTaken += damage;
        // Damage from any unit breaks the recall; the tally and the call for help below need an
        // enemy legend.
        Recall.Interrupt();
        Directives.Steering.HitBack(by);
        if (by is not Legend foe)
            return;
        foe.Tally.DamageDealt += damage;
        RecentAttackers.Add(foe);
        // Calls on living units of the side, not just legends. `Defend` must not add units, as a
        // list that changes during its enumeration throws.
        foreach (var friend in Battle.Units)
            if (friend.Side == Side && friend.IsAlive && friend != this)
                friend.Defend(this, foe);
    }

    protected override void Fall(Unit? by)
    {
        var rules = Battle.Rules.Game;
        Health = 0;
        Effects.Clear();
        Movement.Abort();
        Recall.Stop();
        Directives.Steering.End();
        Directives.Objective = null; // or it would walk from the base into the same foes, alone
        Tally.Die();
        var elixir = Bag.Take(UseMoment.Fall);
        // An elixir's time replaces the whole formula, including the factor. Otherwise, with 10
        // seconds, 2 per level and 1 per minute, level 5 after 120 seconds waits 10 + 10 + 2 = 22,
        // times the factor.
        float time =
            elixir?.Time
            ?? (rules.RespawnTime + rules.RespawnTimePerLevel * Level + rules.RespawnTimePerMinute * Battle.Time / 60)
                * Battle.Plan.DeathTimeFactor;
        FellAt = Battle.Time;
        RisesAt = Battle.Time + time;
        base.Fall(by);
        Battle.After(time, () => ComeBack(elixir));
    }

    // At the base with full health, or where it fell if an elixir revives it.
    void ComeBack(ItemUse? elixir)
    {
        // The queued action can't be withdrawn, so it must check whether the legend has left the
        // battle meanwhile.
        if (IsGone)
            return;
        if (elixir == null)
            Place = Start;
        RecentAttackers.Forget();
        Rise(elixir?.Health ?? 1);
        Battle.Listener?.OnRespawn(this);
    }

    /// <summary>
    /// `health` is a share of the maximum, so 0.5 means half; mana comes back in full.
    /// </summary>
    void Rise(float health)
    {
        Health = FullHealth * health;
        Mana = FullMana;
    }

    void Rest()
    {
        // The share per second is cut to one step: 0.1 gives 0.005 of the maximum every 0.05
        // seconds.
        float share = Battle.Rules.Game.BaseRegenerationShare * Battle.StepTime;
        Health = MathF.Min(FullHealth, Health + FullHealth * share);
        Mana = MathF.Min(FullMana, Mana + FullMana * share);
        if (!Effects.Has(EffectKind.HomeBaseRegeneration) && Health < FullHealth)
            Effects.Add(EffectKind.HomeBaseRegeneration, 2);
    }

    /// <summary>
    /// Static, because the base constructor needs the place before this object is set up; the
    /// side's core must already stand. Number 2 is straight behind it, and 0 and 4 are 0.9 radians
    /// to either side.
    /// </summary>
    static Vector2 StartOf(Side side, int number)
    {
        // in an arc behind the core
        float angle = (number - 2) * 0.45f;
        int back = side.Index == 0 ? -1 : 1;
        return side.Core.Place + Ellipse.FromGround(new Vector2(MathF.Cos(angle) * back, MathF.Sin(angle)) * 3.6f);
    }
}
