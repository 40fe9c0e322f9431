using CastType = Unit.Spell.CastType;
using Spell = Unit.Spell;

// A spell of the controlled legend: press to show its aim, drag to aim, release to cast.
public sealed partial class SpellButton : Component, IPressable, IDraggable
{
    // All buttons share these.
    public required ControlSpellCast controlSpellCast;
    public required SpellJoyStick spellJoystick;
    public required CancelCast cancelCastScript;

    Unit? unit;
    Spell? spell;

    // False after a refused press or after the server has cancelled the cast.
    bool IsAiming => spell != null && controlSpellCast.IsAiming(spell);

    // Hides the button if there is no spell.
    public void Init(Unit unit, Spell? spell)
    {
        this.unit = unit;
        this.spell = spell;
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

    // If the controls are hidden during a press, a held spell must stop.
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

    // Runs even if the pointer has left the button.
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

    // If the spell cannot be cast, shows why and returns true. Nothing is sent to the server.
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
