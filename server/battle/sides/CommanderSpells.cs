using System.Numerics;

namespace Quorvale.Battlefield;

// The spells of a side's commanders. Each casts itself when its moment has come.
sealed class CommanderSpells(Battle battle, Side side)
{
    const float TogetherWithin = 4,
        OutnumberedWithin = 5,
        Weak = 0.3f;

    readonly List<KeyValuePair<string, CommanderSpellRules>> spells =
    [
        .. battle.Rules.CommanderSpells.Where(spell => side.Plan.CommanderSpells.Contains(spell.Key)),
    ];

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
            if (battle.Time < readyAt.GetValueOrDefault(name) || !TryCast(name, rules, standing))
                continue;
            readyAt[name] = battle.Time + rules.Cooldown;
            battle.Audience?.Says(side.Index, rules.Title);
        }
    }

    bool TryCast(string name, CommanderSpellRules rules, List<Legend> standing) =>
        rules.When switch
        {
            CommanderMoment.ThreeTogether => standing.Find(legend =>
                Company(legend, standing, TogetherWithin).Count > 2 && Foes(legend.Place, 7).Count > 0
            )
                is { } one
                && Give(rules, Company(one, standing, TogetherWithin)),
            CommanderMoment.TwoHurt => Hurt(standing, rules.AffectRadius) is { } middle && Fall(name, rules, middle.Place),
            CommanderMoment.TowerAttacked => side
                .Towers.Select(tower => Foes(tower.Place, tower.Rules.AttackRange))
                .FirstOrDefault(foes => foes.Count > 1)
                is { } guests
                && Fall(name, rules, guests[0].Place),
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

    // One of two who need help near each other.
    static Legend? Hurt(List<Legend> standing, float within)
    {
        var hurt = standing.FindAll(legend => legend.Health < legend.FullHealth / 2 && !legend.IsAtHome);
        return hurt.Find(legend => Company(legend, hurt, within).Count > 1);
    }

    static bool IsAlone(Legend legend, List<Legend> standing) => Company(legend, standing, OutnumberedWithin).Count == 1;

    static List<Legend> Company(Legend legend, List<Legend> among, float within) =>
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
        foreach (var spell in standing.SelectMany(legend => legend.Spells))
            spell.Hasten(rules.CooldownLess);
        return true;
    }

    // From the sky, on friends or foes.
    bool Fall(string name, CommanderSpellRules rules, Vector2 place)
    {
        float damage = rules.Damage + rules.DamagePerLevel * (float)side.Legends.Average(own => own.Level);
        battle.Audience?.Marks(side.Core, name, place, rules.AffectRadius, rules.Hits * rules.HitEvery);
        for (int i = 0; i < rules.Hits; i++)
            battle.After(i * rules.HitEvery, Hit);
        return true;

        void Hit()
        {
            foreach (var legend in battle.Around(place, rules.AffectRadius).OfType<Legend>().ToList())
                if (legend.Side == side.Index)
                    legend.Heal(legend.FullHealth * rules.HealShare);
                else if (rules.Damage > 0)
                    legend.Harm(damage, DamageType.Magic, side.Core);
        }
    }
}
