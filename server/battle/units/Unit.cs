using System.Numerics;

namespace Quorvale.Battlefield;

// Anything that stands on the battlefield and can fall.
abstract class Unit
{
    public const int Neutral = -1;

    const float ThinksEvery = 0.25f;

    float thinksAt;
    bool hasLeft;

    protected Unit(Battle battle, UnitRules rules, int side, Vector2 place)
    {
        (Battle, Rules, Side, Place) = (battle, rules, side, place);
        Effects = new(this);
        Weapon = new(this);
        Legs = new(this);
        Facing = side == 1 ? -1 : 1;
        // not all at once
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
    public Legs Legs { get; }
    public Spell[] Spells { get; protected init; } = [];

    public float Health { get; protected set; }
    public float Mana { get; set; }
    public float FullHealth => Stats[Stat.Health];
    public bool IsAlive => Health > 0;

    // For ever. Legends come back, unless they have left.
    public bool IsGone => hasLeft || (!IsAlive && this is not Legend);

    public virtual int Level => 1;

    // How much harder than usual this unit hits.
    public virtual float Force => 1;

    public virtual bool CanBeHarmed => true;

    // How much worse than usual every blow is.
    protected virtual float Frailty => 1;

    public virtual string Name => Rules.Name;

    // Before this moment the unit does nothing else: it strikes, casts or flies.
    public float BusyUntil { get; set; }

    public bool IsBusy => Battle.Time < BusyUntil;
    public bool IsHelpless => Effects.Has(EffectKind.Stun) || Effects.Has(EffectKind.Freeze);
    public bool CanWalk => !IsBusy && !IsHelpless && !Effects.Has(EffectKind.Root);

    // Grows whenever something has changed that players read off the unit.
    public int Changes { get; private set; }

    public float Speed => Stats[Stat.Speed] * Effects.Pace;
    public float AttackSpeed => MathF.Max(0.2f, Stats[Stat.AttackSpeed] * Effects.Haste);

    public bool IsFoeOf(Unit other) => Side != other.Side;

    public float DistanceTo(Unit other) => Ellipse.Distance(Place, other.Place);

    public void Touch() => Changes++;

    public virtual void Step()
    {
        if (!IsAlive)
            return;
        Effects.Step();
        Health = MathF.Min(FullHealth, Health + Stats[Stat.HealthRegen] * Battle.StepTime);
        if (Battle.Time >= thinksAt)
        {
            thinksAt += ThinksEvery;
            Think();
        }
        if (!IsHelpless && !IsBusy)
            Act();
        Legs.Step();
    }

    // Four times a second: what to do.
    protected virtual void Think() { }

    // In every step: doing it.
    protected virtual void Act() { }

    // Strikes, or comes near enough to.
    public void Fight(Unit target)
    {
        if (!Weapon.Reaches(target))
            Legs.WalkTo(target.Place);
        else
        {
            Legs.Stop();
            Weapon.Strike(target);
        }
    }

    public void Face(Vector2 place)
    {
        if (place.X != Place.X)
            Facing = place.X > Place.X ? 1 : -1;
    }

    // Gives back how much harm was done.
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
        damage *= 100 / (100 + armor) * (1 + Effects.Amount(EffectKind.Marked)) * (by?.Effects.Strength ?? 1) * Frailty;
        damage = Effects.Absorb(damage);
        Health -= damage;
        Battle.Audience?.Feels(this, damage, (HealthChange)type, by, isCritical);
        if (by != null)
            IsHarmedBy(by, damage);
        if (!IsAlive)
            Fall(by);
        return damage;
    }

    // How many basic attacks of that strength it would still withstand.
    public float BlowsLeft(float damage) => Health * (1 + Stats[Stat.Armor] / 100) / (damage * Frailty);

    public void Heal(float health, Unit? by = null)
    {
        health = MathF.Min(health, FullHealth - Health);
        if (!IsAlive || health < 1)
            return;
        Health += health;
        Battle.Audience?.Feels(this, health, HealthChange.Healing, by);
    }

    // Gone without a death.
    public void Vanish()
    {
        Health = 0;
        hasLeft = true;
        Battle.Audience?.Leaves(this);
    }

    protected virtual void IsHarmedBy(Unit by, float damage) { }

    // A legend of the own side is struck nearby.
    public virtual void Defend(Legend friend, Unit from) { }

    // What the unit adds to a blow that has landed.
    public virtual void Lands(Unit target, float damage) { }

    protected virtual void Fall(Unit? by) => Spoils.Divide(this, by);
}
