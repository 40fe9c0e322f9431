/*
 * Casts at most one spell per call, to attack or to get away: both paths try the ready spells in
 * turn and stop at the first whose cast succeeds. In a fight, the spell's rules decide between a
 * friend, the legend itself and the target, and a null aim skips to the next spell. These choices
 * read the shared surroundings, which Mind refreshes before it calls in here.
 */
using System.Numerics;

namespace Quorvale.Battlefield;

// Decides which spell a computer-played legend casts, and where it aims.
sealed class Casting(Legend legend, Skill skill, Surroundings surroundings)
{
    /// <summary>
    /// The legend's own spell comes last, so it is cast only if no other ready spell was.
    /// </summary>
    IEnumerable<Spell> Ready => (legend.LegendSpell is { } own ? legend.Spells.Append(own) : legend.Spells).Where(spell => spell.IsReady);

    public void Fight(Unit target)
    {
        // One roll holds back the whole call, not a single spell.
        if (legend.Battle.Dice.Chance(skill.HoldsSpells))
            return;
        foreach (var spell in Ready)
            if (AimAt(spell, target) is { } aim && spell.Cast(aim))
                return;
    }

    // Casts a spell that helps to get away: a move, haste, a shield or a heal.
    public void Escape(Vector2 home)
    {
        foreach (var spell in Ready)
        {
            var rules = spell.Rules;
            bool isWay = rules.Move != SpellMove.None && !rules.NeedsTarget;
            bool isHelp = rules.Helps || Array.Exists(rules.Self, use => use.Effect is EffectKind.Haste or EffectKind.Shield);
            // A spell that is both a way and a help is aimed homewards.
            if ((isWay || isHelp) && spell.Cast(isWay ? new(spell.Within(home)) : Aim.At(legend)))
                return;
        }
    }

    Aim? AimAt(Spell spell, Unit target)
    {
        var rules = spell.Rules;
        if (rules.Helps && !rules.Harms)
            return Neediest(rules) is { } friend ? Aim.At(friend) : null;
        // Waits for weapon reach, so that it isn't spent on the approach.
        if (!rules.Harms && rules.Damage == 0 && rules.Move == SpellMove.None)
            return legend.Weapon.Reaches(target) ? Aim.At(legend) : null;
        if (target is Building || (target is not Legend && !IsWorthIt(rules)))
            return null;
        if (
            rules.Move != SpellMove.None
            && (target is not Legend || surroundings.IsUnderTowerFire(target.Place) || surroundings.Balance < 1)
        )
            return null;
        float reach = rules.CastType == CastType.Automatic ? rules.AffectRadius : rules.Range;
        // With reach 6 and a target of radius 1, it casts up to 6.5 away.
        return legend.DistanceTo(target) <= reach + target.Radius / 2 ? Aim.At(target) : null;
    }

    // Only area spells are spent on creeps, and only while enough mana is left for a fight.
    bool IsWorthIt(SpellRules rules) =>
        rules.AffectRadius > 0
        && rules.UnlockLevel < 5
        && legend.Mana > legend.FullMana * 0.6f
        && (surroundings.FoeCreeps.Count > 2 || surroundings.Foes.Count == 0);

    Legend? Neediest(SpellRules rules)
    {
        float enough = rules.Heal > 0 ? 0.65f : 0.85f;
        var near = surroundings.Friends.Where(friend => legend.DistanceTo(friend) <= rules.Range);
        var friend = near.MinBy(friend => friend.Health / friend.FullHealth);
        // Without a friend in range both sides are null, which compares as false. At 70% health a
        // friend gets other help while foes are near, but no heal.
        return friend?.Health < friend?.FullHealth * enough && (surroundings.Foes.Count > 0 || rules.Heal > 0) ? friend : null;
    }
}
