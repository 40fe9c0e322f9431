/*
 * Turns a spell's rules into damage, healing, effects and movement for one unit at a time. Harm
 * hurts a foe, gives it the spell's effects and pulls it, then looks for a neighbour; Bounce waits
 * for the shot's flight and calls Harm again with a smaller share and one bounce fewer. Help heals
 * and cleanses a friend, and both hand out effects through Give.
 */
using System.Numerics;

namespace Quorvale.Battlefield;

// Applies one hit of a spell to a unit.
sealed class SpellHit(Unit caster, SpellRules rules)
{
    const float FurthestBounce = 3,
        BounceShare = 0.7f,
        MoveSpeed = 8;

    readonly Battle battle = caster.Battle;

    public void Harm(Unit foe) => Harm(foe, 1, rules.Bounces);

    public void Help(Unit friend)
    {
        float others = friend == caster ? 1 : rules.OthersRatio;
        if (rules.Heal > 0)
            friend.Heal(rules.HealStrength.Of(caster.AsCaster) * others, caster);
        if (rules.Cleanses)
            friend.Effects.Cleanse();
        foreach (var use in rules.Friends)
            Give(friend, use, others);
    }

    public void Give(Unit unit, EffectUse use, float share = 1)
    {
        // Only a shield follows the caster's strength and the share; other effects keep their
        // listed amount.
        float amount = use.Effect == EffectKind.Shield ? rules.ShieldStrength.Of(caster.AsCaster) * share : use.Amount;
        // a placed object renews its effect every second, so the effect ends soon after a unit walks away
        float time = rules.IsSetUp ? MathF.Min(use.Time, 1.2f) : use.Time;
        unit.Effects.Add(use.Effect, time, amount, caster);
    }

    void Harm(Unit foe, float share, int bounces)
    {
        if (!foe.IsAlive)
            return;
        float damage = rules.DamageStrength.Of(caster.AsCaster);
        if (rules.Damage > 0)
            damage = foe.Harm(damage * share * caster.DamageFactor, rules.DamageType, caster);
        if (rules.Drains > 0)
            caster.Heal(damage * rules.Drains);
        foreach (var use in rules.Foes)
            Give(foe, use);
        if (rules.KnockUp)
            battle.Listener?.OnKnockUp(foe, rules.Foes.Max(use => use.Time));
        // Pull 3 on a foe 10 away moves it 0.3 of the way; at distance 2 the ratio of 1.5 is
        // capped at 0.8, so a fifth of the gap remains.
        if (rules.Pull > 0)
            Move(foe, Vector2.Lerp(foe.Place, caster.Place, MathF.Min(0.8f, rules.Pull / foe.DistanceTo(caster))));
        // Damage shares run 1, 0.7, 0.49, so two bounces give up to three hits.
        if (bounces > 0 && Next(foe) is { } next)
            Bounce(foe, next, share * BounceShare, bounces - 1);
    }

    void Bounce(Unit from, Unit to, float share, int bounces)
    {
        float flight = 0;
        if (rules.Projectile is { } shot)
        {
            flight = battle.Rules.Projectiles[shot].FlightOver(from.DistanceTo(to));
            battle.Listener?.OnBounce(caster, shot, from, to);
        }
        battle.After(flight, () => Harm(to, share, bounces));
    }

    // Drags the foe as far towards that place as the ground allows.
    public void Move(Unit foe, Vector2 to)
    {
        if (foe is not Monster { IsBoss: true })
            foe.Movement.Rush(battle.Map.Ground.Reach(foe.Place, to), MoveSpeed);
    }

    /// <summary>
    /// Leaves out only the unit it starts from, so a bounce can return to one hit earlier.
    /// </summary>
    Unit? Next(Unit from) =>
        battle
            .Around(from.Place, FurthestBounce)
            .Where(unit => unit != from && unit.IsFoeOf(caster) && unit is not Building)
            .MinBy(from.DistanceTo);
}
