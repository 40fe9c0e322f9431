namespace Quorvale.Battlefield;

// A spell that casts itself for a whole side when its moment has come.
sealed record CommanderSpellRules(
    string Title,
    CommanderMoment When,
    float Cooldown,
    float AffectRadius = 0,
    int Hits = 1,
    float HitEvery = 0,
    float HealShare = 0,
    float Damage = 0,
    float DamagePerLevel = 0,
    float Time = 0,
    float CooldownLess = 0
)
{
    public EffectUse[] Friends { get; set; } = [];
}

enum CommanderMoment
{
    ThreeTogether,
    TwoHurt,
    TowerAttacked,
    TowerWeak,
    Outnumbered,
    Fallen,
}
