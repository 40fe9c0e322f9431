using CastType = Unit.Spell.CastType;
using Spell = Unit.Spell;

/// One spell of the steered legend. A press shows where it goes, a drag aims it, to let go casts it.
public sealed partial class SpellButton : Component, IPressable, IDraggable
{
    public required ControlSpellCast controlSpellCast;

    Unit? unit;
    Spell? spell;

    /// Without a spell there is no button.
    public void Init(Unit unit, Spell? spell)
    {
        (this.unit, this.spell) = (unit, spell);
        Owner.Active = spell != null;
        if (spell != null)
            ShowSpell(unit, spell);
    }

    void IPressable.Pressed(Press press)
    {
        if (!unit.Exists() || spell == null || Refuse(unit, spell))
            return;
        controlSpellCast.Begin(unit, spell, Owner, press);
        controlSpellCast.BeginHeld(unit, spell);
    }

    void IDraggable.DragBegun(Press press) { }

    void IDraggable.Dragged(Press press)
    {
        if (spell != null && controlSpellCast.IsAiming(spell))
            controlSpellCast.Aim(press);
    }

    void IDraggable.DragEnded(Press press) { }

    /// Wherever the pointer is by then. Nothing comes of a press that was refused.
    void IPressable.Released(Press press)
    {
        if (!unit.Exists() || spell == null || !controlSpellCast.IsAiming(spell))
            return;
        if (spell.castType == CastType.targetedAutomaticContinuous)
            unit.ControlCommandCastEnd(spell);
        else if (!controlSpellCast.IsCancelling && !Refuse(unit, spell))
            controlSpellCast.Cast(unit, spell);
        controlSpellCast.CancelCast();
    }

    /// Tells the player why not, and nobody else.
    static bool Refuse(Unit unit, Spell spell)
    {
        string? reason =
            !spell.IsUnlocked() ? "Spell currently locked!"
            : spell.timeLeftOnCooldown > 0 ? "Spell on Cooldown!"
            : spell.mana > unit.mana ? "Not enough mana!"
            : null;
        if (reason != null)
            Hud.instance?.messageOverlay?.Init(Localization.Localize(reason), 1);
        return reason != null;
    }
}
