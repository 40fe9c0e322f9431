using Quorvale.Api.Model;

namespace Quorvale.Battlefield;

// A unit's basic attack.
sealed class Weapon(Unit owner)
{
    // Clients let a shot start at the tip of the weapon, on average this far ahead of the body. A tower's starts above it.
    const float Reach = 1.2f;

    float readyAt;

    public bool IsReady => owner.Battle.Time >= readyAt;

    public float Damage => owner.Stats[Stat.AttackDamage] * owner.DamageFactor;

    // How far away the owner may stand to strike the target.
    public float ReachTo(Unit target) => Match.GetAttackReach(owner.Rules.AttackRange, target.Radius);

    public bool Reaches(Unit target, float more = 0) => owner.DistanceTo(target) <= ReachTo(target) + more;

    // Seconds from now until a blow would land.
    public float TimeTo(Unit target) => owner.Rules.AttackStrikeTime / owner.AttackSpeed + Flight(target);

    public void Strike(Unit target)
    {
        if (!IsReady)
            return;
        owner.Reveal();
        var battle = owner.Battle;
        float duration = 1 / owner.AttackSpeed;
        readyAt = battle.Time + duration;
        owner.BusyUntil = battle.Time + duration * owner.Rules.AttackStrikeTime;
        owner.Face(target.Place);
        bool isCritical = battle.Dice.Chance(owner.Stats[Stat.CriticalChance]);
        float damage = Damage * (isCritical ? battle.Rules.Game.CriticalDamage : 1);
        battle.Listener?.OnAttack(owner, target, duration, damage);
        battle.After(TimeTo(target), () => Land(target, damage, isCritical));
    }

    void Land(Unit target, float damage, bool isCritical)
    {
        if (target.IsAlive)
            owner.OnAttackLanded(target, target.Harm(damage, DamageType.Physical, owner, isCritical));
    }

    float Flight(Unit target)
    {
        if (owner.Rules.Projectile is not { } shot)
            return 0;
        float way = owner.DistanceTo(target) - (owner is Building ? 0 : Reach);
        return owner.Battle.Rules.Projectiles[shot].FlightOver(MathF.Max(0, way));
    }
}
