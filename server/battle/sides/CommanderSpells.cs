/*
 * Watches the battle for a side and casts its commanders' spells when their moments come. `Begin`
 * starts a timer that runs `Watch` every half second, and `Watch` offers each spell that is off
 * cooldown to `TryCast`. That both tests the condition and applies the spell, by effects on
 * legends, shorter cooldowns, a fortified tower or an area of timed hits. Its result decides
 * whether the cooldown in `readyAt` starts and the side sees the announcement.
 */
using System.Numerics;

namespace Quorvale.Battlefield;

// The spells of a side's commanders. Each is cast automatically when its condition is met.
sealed class CommanderSpells(Battle battle, Side side)
{
    const float TogetherWithin = 4,
        OutnumberedWithin = 5,
        Weak = 0.3f;

    readonly List<KeyValuePair<string, CommanderSpellRules>> spells =
    [
        .. battle.Rules.CommanderSpells.Where(spell => side.Plan.CommanderSpells.Contains(spell.Key)),
    ];

    /// <summary>
    /// A spell that hasn't been cast has no entry and counts as ready from time 0.
    /// </summary>
    readonly Dictionary<string, float> readyAt = [];

    public void Begin()
    {
        if (spells.Count > 0)
            battle.Every(0.5f, Watch);
    }

    void Watch()
    {
        var standing = side.Legends.FindAll(legend => legend.IsAlive);
        foreach (var (name, rules) in spells)
        {
            // The cooldown is tested first because `TryCast` already applies the spell. A failed
            // try starts no cooldown, so the spell is tried again at the next check.
            if (battle.Time < readyAt.GetValueOrDefault(name) || !TryCast(name, rules, standing))
                continue;
            readyAt[name] = battle.Time + rules.Cooldown;
            battle.Listener?.OnMessage(side.Index, rules.Announcement);
        }
    }

    /// <summary>
    /// In each case the part after `&amp;&amp;` casts, and runs only once the condition has found
    /// its legend, tower or attackers. The last case is for `Fallen`: its window of one second is
    /// longer than the half second between checks, so a fresh death is noticed.
    /// </summary>
    bool TryCast(string name, CommanderSpellRules rules, List<Legend> standing) =>
        rules.When switch
        {
            CommanderMoment.ThreeTogether => standing.Find(legend =>
                Nearby(legend, standing, TogetherWithin).Count > 2 && Foes(legend.Place, 7).Count > 0
            )
                is { } one
                && Give(rules, Nearby(one, standing, TogetherWithin)),
            CommanderMoment.TwoHurt => Hurt(standing, rules.AffectRadius) is { } middle && CastArea(name, rules, middle.Place),
            CommanderMoment.TowerAttacked => side
                .Towers.Select(tower => Foes(tower.Place, tower.Rules.AttackRange))
                .FirstOrDefault(foes => foes.Count > 1)
                is { } attackers
                && CastArea(name, rules, attackers[0].Place),
            CommanderMoment.TowerWeak => side.Towers.FirstOrDefault(tower => tower.IsUnderAttack && tower.Health < tower.FullHealth * Weak)
                is { } weak
                && weak.Fortify(rules.Time),
            CommanderMoment.Outnumbered => standing.Find(legend =>
                Foes(legend.Place, OutnumberedWithin).Count > 1 && IsAlone(legend, standing)
            )
                is { } alone
                && Give(rules, [alone]),
            _ => side.Legends.Exists(legend => !legend.IsAlive && battle.Time - legend.FellAt < 1) && Hasten(rules, standing),
        };

    // A hurt legend that has another hurt one nearby.
    static Legend? Hurt(List<Legend> standing, float within)
    {
        // Legends at home don't count as hurt. The search is among the hurt only, and each finds
        // itself at distance 0, so a count above 1 means a second hurt legend.
        var hurt = standing.FindAll(legend => legend.Health < legend.FullHealth / 2 && !legend.IsAtHome);
        return hurt.Find(legend => Nearby(legend, hurt, within).Count > 1);
    }

    /// <summary>
    /// The legend itself is counted, so 1 means that no friend is near.
    /// </summary>
    static bool IsAlone(Legend legend, List<Legend> standing) => Nearby(legend, standing, OutnumberedWithin).Count == 1;

    static List<Legend> Nearby(Legend legend, List<Legend> among, float within) =>
        among.FindAll(other => other.DistanceTo(legend) <= within);

    List<Legend> Foes(Vector2 place, float within) =>
        side.Other.Legends.FindAll(foe => foe.IsAlive && Ellipse.Distance(foe.Place, place) <= within);

    static bool Give(CommanderSpellRules rules, List<Legend> to)
    {
        foreach (var legend in to)
        foreach (var use in rules.Friends)
            legend.Effects.Add(use.Effect, use.Time, use.Amount);
        return true;
    }

    static bool Hasten(CommanderSpellRules rules, List<Legend> standing)
    {
        // Only living legends gain from this, not the one whose fall set it off.
        foreach (var spell in standing.SelectMany(legend => legend.Spells.Append(legend.LegendSpell)))
            spell?.Hasten(rules.CooldownLess);
        return true;
    }

    // An area spell that heals friends and damages foes.
    bool CastArea(string name, CommanderSpellRules rules, Vector2 place)
    {
        // Levels count from 1, over fallen legends too: levels 3, 4 and 5 average 3 extra levels,
        // so 50 damage plus 10 per level makes 80. It is worked out once, and later hits keep it
        // even if legends level up.
        float damage = rules.Damage + rules.DamagePerLevel * (float)side.Legends.Average(own => own.Level - 1);
        battle.Listener?.OnAreaEffect(side.Core, name, place, rules.AffectRadius, rules.Hits * rules.HitEvery);
        // The first hit has no delay. Three hits every 0.5 seconds come at 0, 0.5 and 1, and the
        // area is shown for 1.5 seconds.
        for (int i = 0; i < rules.Hits; i++)
            battle.After(i * rules.HitEvery, Hit);
        return true;

        void Hit()
        {
            // The area stays put, but its units are looked up anew at each hit, so walking out
            // avoids the rest. Own creeps aren't healed, and buildings and neutral monsters aren't
            // harmed.
            foreach (var unit in battle.Around(place, rules.AffectRadius).ToList())
                if (unit is Legend && unit.Side == side.Index)
                    unit.Heal(unit.FullHealth * rules.HealShare);
                else if (unit is not Building && unit.Side == side.Other.Index && rules.Damage > 0)
                    unit.Harm(damage, DamageType.Magic, side.Core);
        }
    }
}
