using static SoundManager;
using CastType = Unit.Spell.CastType;
using Spell = Unit.Spell;

// Sends the cast order that fits the spell's cast type.
public sealed partial class ControlSpellCast
{
    // Continuous spells start as soon as the button is pressed.
    public void CastFirstTouch(Spell spell)
    {
        if (spell.castType == CastType.targetedAutomaticContinuous)
            spell.unit.ControlCommandCast(spell);
        else if (spell.castType == CastType.directionalContinuous)
            CastAtAim(spell);
    }

    // Casts the spell at its current aim.
    public void InstantCast(Spell spell)
    {
        switch (spell.castType)
        {
            case CastType.passive or CastType.targetedAutomaticContinuous:
                return;
            case CastType.automatic:
                spell.unit.ControlCommandCast(spell);
                break;
            case CastType.directed or CastType.directional or CastType.directionalContinuous or CastType.zone:
                CastAtAim(spell);
                break;
            case CastType.targetedZone when TargetLocationIndicator?.GetBestTarget() is { } target:
                spell.unit.ControlCommandCastTarget(spell, target.id);
                break;
            case CastType.targetedZone:
                Hud.instance?.messageOverlay?.Init(Localization.Localize("No viable target!"), 3);
                break;
            default:
                if (SpellTargets.FindLowestHealthTarget(spell) is { } weakest)
                    spell.unit.ControlCommandCastTarget(spell, weakest.id);
                break;
        }
        PlaySoundInterface("IngameClick", mixerGroup: MIXER_GROUP.UI);
    }

    void CastAtAim(Spell spell)
    {
        if (TargetLocationIndicator != null)
            spell.unit.ControlCommandCastPosition(spell, TargetLocationIndicator.GetTargetLocation());
    }
}
