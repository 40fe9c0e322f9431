namespace Quorvale.Battlefield;

// A spell for a whole side, cast automatically when its condition is met.
sealed record CommanderSpellRules(
    string Announcement,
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
