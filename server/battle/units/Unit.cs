using System.Numerics;
using Quorvale.Api.Model;

namespace Quorvale.Battlefield;

// Anything on the battlefield that has health.
abstract class Unit
{
    public const int Neutral = -1;

    const float ThinksEvery = 0.25f;

    readonly Approach approach;

    float thinksAt;
    bool hasLeft;

    protected Unit(Battle battle, UnitRules rules, int side, Vector2 place)
    {
        Battle = battle;
        Rules = rules;
        Side = side;
        Place = place;
        Effects = new(this);
        Weapon = new(this);
        Movement = new(this);
        approach = new(this);
        Facing = side == 1 ? -1 : 1;
        // spreads the units' thinking over several steps
        thinksAt = battle.Time + battle.Dice.Next() * ThinksEvery;
    }

    public Battle Battle { get; }
    public UnitRules Rules { get; }
    public int Side { get; }
    public int Id { get; set; }

    public Vector2 Place { get; set; }
    public int Facing { get; private set; }
    public float Radius => Rules.BodyRadius;

    public Stats Stats { get; } = new();
    public Effects Effects { get; }
    public Weapon Weapon { get; }
    public Movement Movement { get; }
    public Spell[] Spells { get; protected init; } = [];

    // A legend's last spell is its greatest.
    public Spell Greatest => Spells[^1];

    public float Health { get; protected set; }
    public float Mana { get; set; }
    public float FullHealth => Stats[Stat.Health];
    public bool IsAlive => Health > 0;

    // Permanently out of the battle. A dead legend is not, since it respawns.
    public bool IsGone => hasLeft || (!IsAlive && this is not Legend);

    public virtual int Level => 1;

    public virtual float DamageFactor => 1;

    // What its spells' strength depends on.
    public Caster AsCaster => new(Level, Stats[Stat.AttackDamage], Stats[Stat.AbilityPower], FullHealth);

    public virtual bool CanBeHarmed => true;

    protected virtual float DamageTakenFactor => 1;

    public virtual string Name => Rules.Name;

    // Until this battle time the unit is attacking, casting or rushing, and can do nothing else.
    public float BusyUntil { get; set; }

    public bool IsBusy => Battle.Time < BusyUntil;
    public bool IsHelpless => Effects.Has(EffectKind.Stun) || Effects.Has(EffectKind.Freeze);

    // Whether that side can neither see nor target the unit.
    public bool IsHiddenFrom(int? side) => side != null && side != Side && Effects.Has(EffectKind.Invisible);

    public bool CanWalk => !IsBusy && !IsHelpless && !Effects.Has(EffectKind.Root);

    // Incremented when a value that clients display has changed, so that views know when to send the stats again.
    public int Changes { get; private set; }

    public float Speed => Stats[Stat.Speed] * Effects.Pace;
    public float AttackSpeed => MathF.Max(0.2f, Stats[Stat.AttackSpeed] * Effects.Haste);

    public bool IsFoeOf(Unit other) => Side != other.Side;

    public float DistanceTo(Unit other) => Ellipse.Distance(Place, other.Place);

    public void MarkChanged() => Changes++;

    public virtual void Step()
    {
        if (!IsAlive)
            return;
        Effects.Step();
        if (!IsAlive)
            return; // fire or poison has killed it
        Health = MathF.Min(FullHealth, Health + Stats[Stat.HealthRegen] * Battle.StepTime);
        if (Battle.Time >= thinksAt)
        {
            thinksAt += ThinksEvery;
            Think();
        }
        if (!IsHelpless && !IsBusy)
            Act();
        Movement.Step();
    }

    // Decides what to do; called four times a second.
    protected virtual void Think() { }

    // Carries out the decision; called in every step unless the unit is busy or stunned.
    protected virtual void Act() { }

    // Attacks the target, or walks towards it while it is out of range.
    public void Fight(Unit target)
    {
        if (!Weapon.Reaches(target))
            Movement.WalkTo(approach.To(target));
        else
        {
            Movement.Stop();
            Weapon.Strike(target);
        }
    }

    // An attack or a spell ends invisibility.
    public void Reveal()
    {
        if (Effects.Has(EffectKind.Invisible))
            Effects.End(EffectKind.Invisible);
    }

    public void Face(Vector2 place)
    {
        if (place.X != Place.X)
            Facing = place.X > Place.X ? 1 : -1;
    }

    // Returns the damage dealt after armour and shields.
    public float Harm(float damage, DamageType type, Unit? by, bool isCritical = false)
    {
        if (!IsAlive || !CanBeHarmed)
            return 0;
        float armor = type switch
        {
            DamageType.Physical => Stats[Stat.Armor] + Effects.Armor,
            DamageType.Magic => Stats[Stat.MagicResist] + Effects.Armor,
            _ => 0,
        };
        damage *= 100 / (100 + armor) * (1 + Effects.Amount(EffectKind.Marked)) * (by?.Effects.Strength ?? 1) * DamageTakenFactor;
        damage = Effects.Absorb(damage);
        Health -= damage;
        Battle.Listener?.OnHealthChanged(this, damage, (HealthChange)type, by, isCritical);
        if (by != null)
            OnHarmed(by, damage);
        if (!IsAlive)
            Fall(by);
        return damage;
    }

    // How many basic attacks of that strength it would still withstand.
    public float BlowsLeft(float damage) => Health * (1 + Stats[Stat.Armor] / 100) / (damage * DamageTakenFactor);

    public void Heal(float health, Unit? by = null)
    {
        health = MathF.Min(health, FullHealth - Health);
        if (!IsAlive || health < 1)
            return;
        Health += health;
        Battle.Listener?.OnHealthChanged(this, health, HealthChange.Healing, by);
    }

    // Removes the unit from the battle without a death.
    public void Vanish()
    {
        Health = 0;
        hasLeft = true;
        Battle.Listener?.OnRemoved(this);
    }

    protected virtual void OnHarmed(Unit by, float damage) { }

    // Called when a friendly legend is attacked, wherever it is.
    public virtual void Defend(Legend friend, Unit from) { }

    // Called when this unit's basic attack hits, for on-hit effects.
    public virtual void OnAttackLanded(Unit target, float damage) { }

    protected virtual void Fall(Unit? by) => KillRewards.Divide(this, by);
}
