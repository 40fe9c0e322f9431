using CastType = Unit.Spell.CastType;
using Spell = Unit.Spell;

// One spell of the steered legend. A press shows where it goes, a drag aims it, to let go casts it.
public sealed partial class SpellButton : Component, IPressable, IDraggable
{
    // All buttons share these.
    public required ControlSpellCast controlSpellCast;
    public required SpellJoyStick spellJoystick;
    public required CancelCast cancelCastScript;

    Unit? unit;
    Spell? spell;

    // Not after a press that was refused, nor after the server has taken the aim away.
    bool IsAiming => spell != null && controlSpellCast.IsAiming(spell);

    // Without a spell there is no button.
    public void Init(Unit unit, Spell? spell)
    {
        (this.unit, this.spell) = (unit, spell);
        Owner.Active = spell != null;
        if (spell != null)
            ShowSpell(unit, spell);
    }

    void IPressable.Pressed(Press press) => FirstContact(press);

    void IDraggable.DragBegun(Press press) { }

    void IDraggable.Dragged(Press press)
    {
        if (!IsAiming)
            return;
        cancelCastScript.Watch(press);
        spellJoystick.Drag(press);
    }

    void IDraggable.DragEnded(Press press) { }

    void IPressable.Released(Press press) => OnPointerUp();

    // When the controls go in the middle of a press, a spell that is held must not go on.
    protected override void Deactivated()
    {
        if (IsAiming)
            CancelCast();
    }

    void FirstContact(Press press)
    {
        if (!unit.Exists() || spell == null || Refuse(unit, spell))
            return;
        controlSpellCast.SetSmartCastIndicator(spell);
        if (spell.castType is not (CastType.automatic or CastType.passive))
            spellJoystick.FirstContact(Owner, press, controlSpellCast.TargetLocationIndicator?.CurrentPointLocation ?? default);
        controlSpellCast.CastFirstTouch(spell);
    }

    // Wherever the pointer is by then.
    void OnPointerUp()
    {
        if (!unit.Exists() || !IsAiming)
            return;
        if (spell!.castType != CastType.targetedAutomaticContinuous && !cancelCastScript.IsHighlighted && !Refuse(unit, spell))
            controlSpellCast.InstantCast(spell);
        CancelCast();
    }

    void CancelCast()
    {
        if (spell!.castType == CastType.targetedAutomaticContinuous && unit.Exists())
            unit.ControlCommandCastEnd(spell);
        controlSpellCast.CancelCast();
    }

    // Tells the player why not, and nobody else.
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
