using CastType = Unit.Spell.CastType;
using Spell = Unit.Spell;

// Casting: a press shows the spell's aim, a drag steers it, the release casts.
public partial class SpellButton : IPressable, IDraggable
{
    // False after a refused press or after the server has cancelled the cast.
    bool IsAiming => spell != null && ControlSpellCast.instance?.IsAiming(spell) == true;

    static bool IsSmartCast => Game.instance?.smartCast == true;

    void IPressable.Pressed(Press press)
    {
        if (type == Type.SPELL)
            FirstContact(press);
    }

    void IDraggable.DragBegun(Press press)
    {
        if (IsAiming)
            ControlSpellCast.instance!.spellJoystick.DragBegin(press);
    }

    void IDraggable.Dragged(Press press)
    {
        if (!IsAiming)
            return;
        ControlSpellCast.instance!.cancelCastScript.Watch(press);
        ControlSpellCast.instance.spellJoystick.Drag(press);
    }

    void IDraggable.DragEnded(Press press) { }

    // A spell is also cast if the pointer has left the button.
    void IPressable.Released(Press press)
    {
        if (type != Type.SPELL)
            return;
        OnTap();
        OnPointerUp();
    }

    // If the controls are hidden during a press, a held spell must stop.
    protected override void Deactivated()
    {
        if (IsAiming)
            CancelCast();
    }

    public void FirstContact(Press press)
    {
        if (!unit.Exists() || spell == null || Refuse(unit, spell) || ControlSpellCast.instance is not { } caster)
            return;
        if (IsSmartCast)
        {
            caster.SetSmartCastIndicator(spell);
            if (spell.castType is not (CastType.automatic or CastType.passive))
                caster.spellJoystick.FirstContact(Owner, press, caster.TargetLocationIndicator?.CurrentPointLocation ?? default);
        }
        CastFirstTouch();
    }

    // Held spells start with the press.
    public void CastFirstTouch()
    {
        if (spell?.castType == CastType.directionalContinuous)
            ContinuousCastStart();
        else if (spell?.castType == CastType.targetedAutomaticContinuous)
            unit!.ControlCommandCast(spell);
    }

    public void ContinuousCastStart()
    {
        HideCancelArea();
        if (!unit.Exists() || spell == null || ControlSpellCast.instance is not { } caster)
            return;
        if (Refuse(unit, spell, "Spell currently on cooldown!"))
            caster.CancelCast();
        else
            unit.ControlCommandCastPosition(spell, caster.FindBestTargetLocation(spell));
    }

    // Casts at the middle of the battlefield.
    public void ContinuousCast()
    {
        HideCancelArea();
        if (!unit.Exists() || spell == null)
            return;
        if (Refuse(unit, spell))
            ControlSpellCast.instance?.CancelCast();
        else
            unit.ControlCommandCastPosition(spell, default);
    }

    void OnSpellTap()
    {
        if (spell == null || ControlSpellCast.instance is not { } caster || IsSmartCast && !IsAiming)
            return;
        if (!caster.cancelCastScript.IsHighlighted)
            Cast();
        else if (IsSmartCast)
            CancelCast();
        else
            caster.Stop();
        caster.cancelCastScript.Deactivate();
    }

    public void Cast()
    {
        if (!unit.Exists() || spell == null || ControlSpellCast.instance is not { } caster)
            return;
        if (spell.castType == CastType.targetedAutomaticContinuous)
            return; // it ends in `OnPointerUp`
        HideCancelArea();
        bool isHeld = spell.castType == CastType.directionalContinuous; // on cooldown since the press
        if (!isHeld && Refuse(unit, spell) || spell.castType == CastType.passive)
            caster.CancelCast();
        else if (spell.castType == CastType.automatic)
        {
            unit.ControlCommandCast(spell);
            caster.Stop();
        }
        else
            caster.Cast(spell);
    }

    public void OnPointerUp()
    {
        if (IsAiming && spell!.castType == CastType.targetedAutomaticContinuous)
            CancelCast();
        HideCancelArea();
    }

    public void CancelCast()
    {
        if (spell?.castType == CastType.targetedAutomaticContinuous && unit.Exists())
            unit.ControlCommandCastEnd(spell);
        ControlSpellCast.instance?.CancelCast();
    }

    static void HideCancelArea() => ControlSpellCast.instance?.cancelCastScript.Owner.Active = false;

    // If the spell cannot be cast, shows why and returns true. Nothing is sent to the server.
    static bool Refuse(Unit unit, Spell spell, string onCooldown = "Spell on Cooldown!")
    {
        string? reason =
            !spell.IsUnlocked() ? "Spell currently locked!"
            : spell.timeLeftOnCooldown > 0 ? onCooldown
            : spell.mana > unit.mana ? "Not enough mana!"
            : null;
        if (reason != null)
            Hud.instance?.messageOverlay?.Init(reason, 1);
        return reason != null;
    }
}
