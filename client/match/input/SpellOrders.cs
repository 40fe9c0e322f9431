/*
 * Chooses the command for a spell by its cast type. SpellButton calls Begin first, which sets up
 * the indicator used here, then BeginHeld; Cast follows when the button is let go, unless the
 * player cancels or the spell is refused.
 */
using static SoundManager;
using CastType = Unit.Spell.CastType;
using Spell = Unit.Spell;

/// What the server is told of a spell, by the way in which it is aimed.
public sealed partial class ControlSpellCast
{
    /// What goes on while the button is held begins at once.
    public void BeginHeld(Unit caster, Spell spell)
    {
        if (spell.castType == CastType.targetedAutomaticContinuous)
            caster.ControlCommandCast(spell);
        else if (spell.castType == CastType.directionalContinuous)
            CastAtAim(caster, spell);
    }

    /// <summary>
    /// A held automatic spell returns without a sound, as SpellButton ends it with a command of its
    /// own. A continuous directional one sends its aim again here.
    /// </summary>
    public void Cast(Unit caster, Spell spell)
    {
        switch (spell.castType)
        {
            case CastType.passive or CastType.targetedAutomaticContinuous:
                return;
            case CastType.automatic:
                caster.ControlCommandCast(spell);
                break;
            case CastType.directed or CastType.directional or CastType.directionalContinuous or CastType.zone:
                CastAtAim(caster, spell);
                break;
            // The guard has to stand before the plain case, which then means that nobody was
            // found.
            case CastType.targetedZone when targetLocationIndicator?.GetBestTarget() is { } target:
                caster.ControlCommandCastTarget(spell, target.id);
                break;
            case CastType.targetedZone:
                Hud.instance?.messageOverlay?.Init(Localization.Localize("No viable target!"), 3);
                break;
            // Targeted spells land here and go to the weakest target, if there is one.
            default:
                if (SpellTargets.FindLowestHealthTarget(spell) is { } weakest)
                    caster.ControlCommandCastTarget(spell, weakest.id);
                break;
        }
        PlaySoundInterface("IngameClick", 128, MIXER_GROUP.UI, 1, false);
    }

    /// <summary>
    /// Sends nothing when the spell has no indicator to read the place from.
    /// </summary>
    void CastAtAim(Unit caster, Spell spell)
    {
        if (targetLocationIndicator != null)
            caster.ControlCommandCastPosition(spell, targetLocationIndicator.GetTargetLocation());
    }
}
