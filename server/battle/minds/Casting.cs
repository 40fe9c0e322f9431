using System.Numerics;

namespace Quorvale.Battlefield;

// Which spell helps now, and where to aim it.
sealed class Casting(Legend legend, Skill skill, Glance glance)
{
    IEnumerable<Spell> Ready => (legend.LegendSpell is { } own ? legend.Spells.Append(own) : legend.Spells).Where(spell => spell.IsReady);

    public void Fight(Unit target)
    {
        if (legend.Battle.Dice.Chance(skill.HoldsSpells))
            return;
        foreach (var spell in Ready)
            if (AimAt(spell, target) is { } aim && spell.Cast(aim))
                return;
    }

    // Away, by whatever moves or hastens.
    public void Escape(Vector2 home)
    {
        foreach (var spell in Ready)
        {
            var rules = spell.Rules;
            bool isWay = rules.Move != SpellMove.None && rules.CastType != CastType.Targeted;
            bool isHelp = rules.Helps || Array.Exists(rules.Self, use => use.Effect is EffectKind.Haste or EffectKind.Shield);
            if ((isWay || isHelp) && spell.Cast(isWay ? new(spell.Within(home)) : Aim.At(legend)))
                return;
        }
    }

    Aim? AimAt(Spell spell, Unit target)
    {
        var rules = spell.Rules;
        if (rules.Helps && !rules.Harms)
            return Neediest(rules) is { } friend ? Aim.At(friend) : null;
        if (!rules.Harms && rules.Damage == 0 && rules.Move == SpellMove.None)
            return legend.Weapon.Reaches(target) ? Aim.At(legend) : null;
        if (target is Building || (target is not Legend && !IsWorthIt(rules)))
            return null;
        if (rules.Move != SpellMove.None && (target is not Legend || glance.IsCovered(target.Place) || glance.Balance < 1))
            return null;
        float reach = rules.CastType == CastType.Automatic ? rules.AffectRadius : rules.Range;
        return legend.DistanceTo(target) <= reach + target.Radius / 2 ? Aim.At(target) : null;
    }

    // On creeps only what hits several, and only while there is enough mana for a fight.
    bool IsWorthIt(SpellRules rules) =>
        rules.AffectRadius > 0
        && rules.UnlockLevel < 5
        && legend.Mana > legend.FullMana * 0.6f
        && (glance.FoeCreeps.Count > 2 || glance.Foes.Count == 0);

    Legend? Neediest(SpellRules rules)
    {
        float enough = rules.Heal > 0 ? 0.65f : 0.85f;
        var near = glance.Friends.Where(friend => legend.DistanceTo(friend) <= rules.Range);
        var friend = near.MinBy(friend => friend.Health / friend.FullHealth);
        return friend?.Health < friend?.FullHealth * enough && (glance.Foes.Count > 0 || rules.Heal > 0) ? friend : null;
    }
}
