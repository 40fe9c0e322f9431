namespace Quorvale.Api.Model;

/// <summary>How a spell's damage, healing or shield grows with its caster.</summary>
public readonly record struct SpellStrength(float Base, float PerLevel, float AttackRatio = 0, float PowerRatio = 0, float HealthRatio = 0)
{
    /// <summary>What the archer's burning arrows add to each hit.</summary>
    public static SpellStrength OfBurningArrow(float amount) => new(amount, PerLevel: 4, AttackRatio: 0.15f);

    public float Of(Caster caster) =>
        Base
        + PerLevel * (caster.Level - 1)
        + AttackRatio * caster.AttackDamage
        + PowerRatio * caster.AbilityPower
        + HealthRatio * caster.Health;
}

/// <summary>The values of a legend that make its spells stronger. Levels are counted from 1, and the health is the full one.</summary>
public readonly record struct Caster(int Level, float AttackDamage, float AbilityPower, float Health);
