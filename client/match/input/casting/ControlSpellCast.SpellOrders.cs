using static SoundManager;
using CastType = Unit.Spell.CastType;
using Spell = Unit.Spell;

// What the server is told of a spell, by the way in which it is aimed.
public sealed partial class ControlSpellCast
{
    // What goes on while the button is held begins at once.
    public void CastFirstTouch(Spell spell)
    {
        if (spell.castType == CastType.targetedAutomaticContinuous)
            spell.unit.ControlCommandCast(spell);
        else if (spell.castType == CastType.directionalContinuous)
            CastAtAim(spell);
    }

    // Casts it where it is aimed now.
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
        PlaySoundInterface("IngameClick", 128, MIXER_GROUP.UI, 1, false);
    }

    void CastAtAim(Spell spell)
    {
        if (TargetLocationIndicator != null)
            spell.unit.ControlCommandCastPosition(spell, TargetLocationIndicator.GetTargetLocation());
    }
}
