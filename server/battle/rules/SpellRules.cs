using System.Text.Json.Serialization;
using Quorvale.Api.Model;

namespace Quorvale.Battlefield;

enum CastType
{
    Automatic,
    Targeted,
    Directed,
    Directional,
    Cone,
    Zone,

    // The player picks the target by moving a zone over it.
    TargetedZone,

    // Channelled while the button is held, to whoever stands where the player aims.
    DirectionalContinuous,

    // The same, but it picks its target automatically.
    TargetedAutomaticContinuous,
}

enum TargetType
{
    Enemy,
    Ally,
    All,
}

enum DamageType
{
    Physical,
    Magic,
    Pure,
}

enum SpellMove
{
    None,
    Dash,
    Leap,
    Blink,
}

// A spell's entry in the tuning document. server/content/rules.md explains the values.
sealed class SpellRules
{
    [JsonIgnore]
    public string Key { get; set; } = "";

    public int Id { get; set; }
    public required CastType CastType { get; set; }
    public required TargetType TargetType { get; set; }
    public required float Range { get; set; }
    public float AffectRadius { get; set; }
    public float ConeAngle { get; set; }
    public required int UnlockLevel { get; set; }
    public required float ManaCost { get; set; }
    public required float Cooldown { get; set; }
    public required float CastTime { get; set; }
    public string? Projectile { get; set; }

    public DamageType DamageType { get; set; }
    public float Damage { get; set; }
    public float DamagePerLevel { get; set; }
    public float AttackRatio { get; set; }
    public float PowerRatio { get; set; }
    public float HealthRatio { get; set; }

    public float Heal { get; set; }
    public float HealPerLevel { get; set; }
    public float HealPowerRatio { get; set; }
    public float Shield { get; set; }
    public float ShieldPerLevel { get; set; }
    public float ShieldPowerRatio { get; set; }

    // The multiplier for a heal or shield on somebody other than the caster.
    public float OthersRatio { get; set; } = 1;

    public int Hits { get; set; } = 1;

    // How far the zone moves sideways during its hits.
    public float Sweep { get; set; }

    public float HitEvery { get; set; }
    public bool OneTarget { get; set; }
    public int Bounces { get; set; }

    // Share of the damage that heals the caster.
    public float Drains { get; set; }

    public float Pull { get; set; }

    // How far those in the way of a dash are pushed aside.
    public float Push { get; set; }

    public bool KnockUp { get; set; }
    public bool Cleanses { get; set; }

    public SpellMove Move { get; set; }
    public float MoveSpeed { get; set; }
    public bool StopsAtFirst { get; set; }

    // The lifetime in seconds of what the spell places or summons.
    public float Lasts { get; set; }
    public string? Summons { get; set; }

    public EffectUse[] Foes { get; set; } = [];
    public EffectUse[] Friends { get; set; } = [];
    public EffectUse[] Self { get; set; } = [];

    public SpellStrength DamageStrength => new(Damage, DamagePerLevel, AttackRatio, PowerRatio, HealthRatio);
    public SpellStrength HealStrength => new(Heal, HealPerLevel, PowerRatio: HealPowerRatio);
    public SpellStrength ShieldStrength => new(Shield, ShieldPerLevel, PowerRatio: ShieldPowerRatio);

    public bool Harms => Damage > 0 || Foes.Length > 0;

    public bool Helps => Heal > 0 || Shield > 0 || Friends.Length > 0 || Cleanses;

    // The spell places an object, such as a totem, that affects the units near it for a while.
    public bool IsSetUp => Lasts > 0 && Summons == null;

    public bool IsContinuous => CastType is CastType.DirectionalContinuous or CastType.TargetedAutomaticContinuous;

    // The spell goes to a unit instead of a place.
    public bool NeedsTarget => IsContinuous || CastType is CastType.Targeted or CastType.TargetedZone;

    // The spell starts at the caster and hits what lies in its direction.
    public bool IsDirectional => CastType is CastType.Directional or CastType.Cone;
}
