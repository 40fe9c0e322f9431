/*
 * Turns a released spell button into an order to the unit. With smart casting, Cast goes straight
 * to InstantCast, which takes the place or target from the indicator set up at the press, or looks
 * up a target itself, and then ends the aiming. Otherwise Cast activates the object with just the
 * range shown and orders nothing.
 */
using static SoundManager;
using CastType = Unit.Spell.CastType;
using Spell = Unit.Spell;

// Sends the cast order that fits the spell's cast type.
public sealed partial class ControlSpellCast
{
    // Without smart casting only the spell's range is shown.
    public void Cast(Spell spell)
    {
        if (Game.instance?.smartCast == true)
        {
            InstantCast(spell);
            return;
        }
        CancelCast();
        this.spell = spell;
        Owner.Active = true;
        castRangeIndicator.AdjustRange(spell.range);
        castRangeIndicator.TurnOn(spell.unit);
    }

    // Casts the spell at its current aim.
    public void InstantCast(Spell spell)
    {
        switch (spell.castType)
        {
            case CastType.directed or CastType.directional or CastType.directionalContinuous or CastType.cone or CastType.zone:
                if (TargetLocationIndicator != null)
                    spell.unit.ControlCommandCastPosition(spell, TargetLocationIndicator.GetTargetLocation());
                break;
            case CastType.targetedZone:
                CastAt(TargetLocationIndicator?.GetBestTarget());
                break;
            default:
                CastAt(SpellTargets.FindLowestHealthTarget(spell));
                break;
        }
        // Must follow the switch: deactivating the object destroys the indicator and clears
        // TargetLocationIndicator, from which the aim is read.
        Stop();
        PlaySoundInterface("IngameClick", mixerGroup: MIXER_GROUP.UI);

        void CastAt(Unit? target)
        {
            if (target != null)
                spell.unit.ControlCommandCastTarget(spell, target.id);
            else
                Hud.instance?.messageOverlay?.Init("No viable target!", 3);
        }
    }
}
