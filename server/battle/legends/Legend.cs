using System.Numerics;

namespace Quorvale.Battlefield;

// A hero of one side. A player may steer it; otherwise it has a mind of its own.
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
        Strengths = new(this, plan.Training ?? new());
        Grudges = new(this);
        Will = new(this, plan.Lane);
        Recall = new(this);
        Spells = [.. Rules.Spells.Select((spell, slot) => new Spell(this, spell, slot))];
        if (plan.LegendSpell != null && battle.Rules.LegendSpells.TryGetValue(plan.LegendSpell, out var own))
            LegendSpell = new(this, own, Spell.LegendSlot);
        mind = new(this, side.Plan.Skill);
        Strengths.Refresh();
        Rise(1);
    }

    public string Key => plan.Key;
    public override string Name => plan.Name;
    public Side Army { get; }
    public Vector2 Start { get; }
    public Commander Commander { get; }

    public Growth Growth { get; }
    public Bag Bag { get; }
    public Strengths Strengths { get; }
    public Grudges Grudges { get; }
    public Will Will { get; }
    public Recall Recall { get; }
    public Deeds Deeds { get; } = new();

    // Chosen outside the battle, on top of the class's own.
    public Spell? LegendSpell { get; }

    public override int Level => Growth.Level;
    public override float Force => Army.Plan.LegendDamageFactor;

    public float FullMana => Stats[Stat.Mana];
    public bool IsAtHome => Ellipse.Distance(Place, Army.Core.Place) <= Battle.Rules.Game.BaseRadius;

    // The moments of the last fall and of the return after it.
    public float FellAt { get; private set; } = float.NegativeInfinity;
    public float RisesAt { get; private set; }

    // Until it does something else.
    public bool IsEmoting { get; private set; }

    public override void Step()
    {
        base.Step();
        if (!IsAlive)
            return;
        IsEmoting &= !Legs.IsWalking && !IsBusy;
        Strengths.Step();
        Mana = MathF.Min(FullMana, Mana + Stats[Stat.ManaRegen] * Battle.StepTime);
        if (IsAtHome)
            Rest();
    }

    public void Emote()
    {
        Legs.Stop();
        IsEmoting = IsAlive;
    }

    // A new level or a new thing brings its health along.
    public void RefreshAndGain()
    {
        float health = FullHealth,
            mana = FullMana;
        Strengths.Refresh();
        if (IsAlive)
            Health = Math.Clamp(Health + FullHealth - health, 1, FullHealth);
        Mana = Math.Clamp(Mana + FullMana - mana, 0, FullMana);
    }

    public void Earn(float gold, Unit fallen, bool isLastHit)
    {
        Commander.Earn(gold);
        Deeds.GoldEarned += gold;
        Battle.Audience?.Earns(this, fallen, gold, isLastHit);
    }

    public override void Lands(Unit target, float damage)
    {
        Heal(damage * Stats[Stat.LifeSteal]);
        float magic = Stats[Stat.AbilityPower] * Rules.AttackPowerRatio;
        if (Effects.Has(EffectKind.ElvenArcherBurnActivated))
            magic += Effects.Amount(EffectKind.ElvenArcherBurnActivated) + 4 * (Level - 1) + 0.15f * Stats[Stat.AttackDamage];
        if (magic > 0)
            target.Harm(magic * Force, DamageType.Magic, this);
    }

    protected override void Think()
    {
        Bag.Use();
        Recall.Watch();
        if (!Will.IsSteered)
            mind.Think();
    }

    protected override void Act()
    {
        if (Will.IsSteered)
            Will.Steering.Act();
        else
            mind.Act();
    }

    protected override void IsHarmedBy(Unit by, float damage)
    {
        Deeds.DamageTaken += damage;
        Recall.Stop();
        if (by is not Legend foe)
            return;
        foe.Deeds.DamageDealt += damage;
        Grudges.Add(foe);
        foreach (var friend in Battle.Units)
            if (friend.Side == Side && friend.IsAlive && friend != this)
                friend.Defend(this, foe);
    }

    protected override void Fall(Unit? by)
    {
        var rules = Battle.Rules.Game;
        Health = 0;
        Effects.Clear();
        Legs.Collapse();
        Recall.Stop();
        Will.Steering.End();
        Deeds.Die();
        float time = rules.RespawnTime + rules.RespawnTimePerLevel * Level + rules.RespawnTimePerMinute * Battle.Time / 60,
            health = 1;
        time *= Battle.Plan.DeathTimeFactor;
        if (Bag.Take(UseMoment.Fall) is { } phoenix)
            (time, health) = (phoenix.Time, phoenix.Health);
        (FellAt, RisesAt) = (Battle.Time, Battle.Time + time);
        base.Fall(by);
        Battle.After(time, () => ComeBack(health));
    }

    void ComeBack(float health)
    {
        if (IsGone)
            return;
        // whoever is saved by an elixir gets up where they fell
        if (health == 1)
            Place = Start;
        Grudges.Forget();
        Rise(health);
        Battle.Audience?.Rises(this);
    }

    void Rise(float health)
    {
        Health = FullHealth * health;
        Mana = FullMana;
    }

    void Rest()
    {
        float share = Battle.Rules.Game.BaseRegenerationShare * Battle.StepTime;
        Health = MathF.Min(FullHealth, Health + FullHealth * share);
        Mana = MathF.Min(FullMana, Mana + FullMana * share);
        if (!Effects.Has(EffectKind.HomeBaseRegeneration) && Health < FullHealth)
            Effects.Add(EffectKind.HomeBaseRegeneration, 2);
    }

    static Vector2 StartOf(Side side, int number)
    {
        // in an arc behind the core
        float angle = (number - 2) * 0.45f;
        int back = side.Index == 0 ? -1 : 1;
        return side.Core.Place + Ellipse.FromGround(new Vector2(MathF.Cos(angle) * back, MathF.Sin(angle)) * 3.6f);
    }
}
