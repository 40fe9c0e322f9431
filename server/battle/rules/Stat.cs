namespace Quorvale.Battlefield;

// What the tables call a unit's "stats", by the same names.
enum Stat
{
    Health,
    HealthRegen,
    Mana,
    ManaRegen,
    AttackDamage,
    AttackSpeed,
    AbilityPower,
    Armor,
    MagicResist,
    Speed,
    CriticalChance,
    LifeSteal,
    Cooldown,
}
