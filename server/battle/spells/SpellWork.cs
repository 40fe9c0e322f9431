using System.Numerics;

namespace Quorvale.Battlefield;

/// One casting of a spell, from the gesture to its last hit.
sealed class SpellWork(Unit caster, Spell spell, Aim aim)
{
    const float FurthestBounce = 3,
        BounceShare = 0.7f,
        ShoveSpeed = 8;

    readonly Battle battle = caster.Battle;
    readonly SpellRules rules = spell.Rules;
    bool isStopped;
    Unit? turret;

    /// Where it happens. Hits that follow stay there.
    SpellArea area = null!;

    public void Begin()
    {
        float flight = rules.Projectile is { } shot && rules.Summons == null && rules.Lasts == 0
            ? battle.Rules.Projectiles[shot].FlightOver(Ellipse.Distance(caster.Place, aim.Place))
            : 0;
        // a dash is told by its movement alone
        if (rules.Move != SpellMove.Dash)
            battle.Audience?.Casts(caster, spell, aim);
        battle.After(rules.CastTime, () => Release(flight));
    }

    public void Stop() => isStopped = true;

    void Release(float flight)
    {
        if (!caster.IsAlive || caster.IsHelpless)
            return;
        foreach (var use in rules.Self)
            Give(caster, caster, use);
        switch (rules.Move)
        {
            case SpellMove.Dash:
                Dash();
                break;
            case SpellMove.Leap:
                var landing = battle.Map.Ground.Reach(caster.Place, aim.Place);
                battle.Audience?.Rushes(caster, spell, landing, Vector2.Distance(caster.Place, landing) / rules.MoveSpeed);
                caster.Legs.Rush(landing, rules.MoveSpeed, () => Start(new(landing)));
                break;
            case SpellMove.Blink:
                var behind = aim.Target is { } target ? target.Place + new Vector2((target.Radius + caster.Radius) * -target.Facing, 0) : aim.Place;
                caster.Place = battle.Map.Ground.Reach(caster.Place, behind);
                battle.Audience?.Jumps(caster, isRecall: false);
                Start(aim with { Place = caster.Place });
                break;
            default:
                battle.After(flight, () => Start(aim));
                break;
        }
    }

    void Dash()
    {
        area = new(caster, rules, aim);
        var to = area.End;
        if (rules.StopsAtFirst && area.Foes().MinBy(caster.DistanceTo) is { } first)
            to = Vector2.Lerp(caster.Place, to, MathF.Min(1, caster.DistanceTo(first) / rules.Range));
        to = battle.Map.Ground.Reach(caster.Place, to);
        battle.Audience?.Rushes(caster, spell, to, Vector2.Distance(caster.Place, to) / rules.MoveSpeed);
        caster.Legs.Rush(to, rules.MoveSpeed, Hit);
    }

    void Start(Aim aim)
    {
        area = new(caster, rules, aim);
        if (rules.Summons is { } kind)
            battle.Add(turret = new Turret(battle, battle.Rules.Units[kind], caster, aim.Place, rules.Lasts));
        if (rules.AffectRadius > 0 && rules.CastType != CastType.Directional)
            battle.Audience?.Marks(caster, rules.Key, area.Place, rules.AffectRadius, MathF.Max(rules.Lasts, rules.Hits * rules.HitEvery));
        int hits = rules is { Lasts: > 0, Summons: null } ? (int)rules.Lasts : rules.Hits;
        float every = rules is { Lasts: > 0, Summons: null } ? 1 : rules.HitEvery;
        Hit();
        for (int i = 1; i < hits; i++)
            battle.After(i * every, Hit);
    }

    void Hit()
    {
        if (isStopped || (turret is { IsAlive: false }) || (rules.IsContinuous && (!caster.IsAlive || caster.IsHelpless)))
            return;
        if (rules.Harms)
        {
            var foes = area.Foes();
            if (rules.OneTarget)
                foes = foes.OrderBy(foe => Ellipse.Distance(area.Place, foe.Place)).Take(1);
            foreach (var foe in foes.ToList())
                HitFoe(foe, 1, rules.Bounces);
        }
        if (rules.Helps)
            foreach (var friend in area.Friends().ToList())
                Help(friend);
    }

    void HitFoe(Unit foe, float share, int bounces)
    {
        if (turret != null)
            battle.Audience?.Strikes(turret, foe, 1, 0);
        float damage = rules.Damage + rules.DamagePerLevel * (caster.Level - 1) + rules.AttackRatio * caster.Stats[Stat.AttackDamage]
            + rules.PowerRatio * caster.Stats[Stat.AbilityPower] + rules.HealthRatio * caster.FullHealth;
        damage = foe.Harm(damage * share * caster.Force, rules.DamageType, caster);
        if (rules.Drains > 0)
            caster.Heal(damage * rules.Drains);
        foreach (var use in rules.Foes)
            Give(caster, foe, use);
        if (rules.Pull > 0 && foe is not Monster { IsGreat: true })
            foe.Legs.Rush(battle.Map.Ground.Reach(foe.Place, Vector2.Lerp(foe.Place, caster.Place, MathF.Min(0.8f, rules.Pull / foe.DistanceTo(caster)))), ShoveSpeed);
        if (rules.KnockUp > 0)
            battle.Audience?.Throws(foe, rules.Foes.Max(use => use.Time));
        if (bounces > 0 && battle.Around(foe.Place, FurthestBounce).Where(next => next != foe && next.Side != caster.Side && next is not Building).MinBy(foe.DistanceTo) is { } next)
            HitFoe(next, share * BounceShare, bounces - 1);
    }

    void Help(Unit friend)
    {
        float others = friend == caster ? 1 : rules.OthersRatio;
        float heal = rules.Heal + rules.HealPerLevel * (caster.Level - 1) + rules.HealPowerRatio * caster.Stats[Stat.AbilityPower];
        if (rules.Heal > 0)
            friend.Heal(heal * others, caster);
        if (rules.Cleanses)
            friend.Effects.Cleanse();
        foreach (var use in rules.Friends)
            Give(caster, friend, use, others);
    }

    void Give(Unit from, Unit to, EffectUse use, float share = 1)
    {
        float amount = use.Effect == EffectKind.Shield
            ? (rules.Shield + rules.ShieldPerLevel * (from.Level - 1) + rules.ShieldPowerRatio * from.Stats[Stat.AbilityPower]) * share
            : use.Amount;
        // what is set up serves those who stand near it, as long as they do
        float time = rules is { Lasts: > 0, Summons: null } ? MathF.Min(use.Time, 1.2f) : use.Time;
        to.Effects.Add(use.Effect, time, amount, from);
    }
}
