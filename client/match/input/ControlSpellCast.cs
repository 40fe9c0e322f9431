using CastType = Unit.Spell.CastType;
using Spell = Unit.Spell;

/// Shows where a spell goes while the player holds its button, and sends it there. It is active meanwhile.
public sealed partial class ControlSpellCast : Component
{
    static readonly Color going = "#2FA8FF",
        cancelled = "#FF5A4D";

    public required SpellRangeIndicator castRangeIndicator;
    public required SpellJoyStick spellJoystick;
    public required CancelCast cancelCast;
    public required MovementIndicator movementIndicator;

    Spell? spell;
    SpellIndicator? targetLocationIndicator;

    /// Not after the server has cancelled it, or when another finger aims another spell.
    public bool IsAiming(Spell aimed) => Owner.IsActive && aimed == spell;

    /// To let go now casts nothing.
    public bool IsCancelling => cancelCast.IsHighlighted;

    /// The spell's button was pressed.
    public void Begin(Unit caster, Spell spell, SceneObject button, Press press)
    {
        CancelCast();
        this.spell = spell;
        Owner.Active = cancelCast.Owner.Active = true;
        if (spell.castType is CastType.targeted or CastType.targetedAutomaticContinuous or CastType.targetedZone or CastType.zone)
            castRangeIndicator.TurnOn(caster, spell.range);
        targetLocationIndicator = EffectsManager.GetSpellIndicators(NameOfIndicator(spell))?.Find<SpellIndicator>();
        targetLocationIndicator?.SetupSpellIndicator(spell, caster, FindAimPoint(caster, spell), spellJoystick);
        if (spell.castType is not (CastType.automatic or CastType.passive))
            spellJoystick.Open(button, press, targetLocationIndicator?.Aim ?? default);
    }

    /// Spells can have a mark of their own.
    static string? NameOfIndicator(Spell spell)
    {
        string? usual = spell.castType switch
        {
            CastType.directional or CastType.directionalContinuous => "directional",
            CastType.directed or CastType.zone or CastType.targetedZone => "zone",
            CastType.cone => "cone",
            _ => null,
        };
        return usual == null ? null : (spell.indicator == "default" ? usual : spell.indicator) + "Indicator";
    }

    /// Jumps go ahead, all else to somebody if there is anybody.
    Vector2 FindAimPoint(Unit caster, Spell spell) =>
        (spell.GetTitle() is "Blink" or "Phase" ? null : SpellTargets.FindBestTargetLocation(spell, caster))
        ?? caster.position + movementIndicator.CurrentDirection;

    public void Aim(Press press)
    {
        cancelCast.Watch(press);
        spellJoystick.Aim(press);
    }

    protected override void Step()
    {
        if (UserInterface.instance?.controlUnit == null)
        {
            CancelCast();
            return;
        }
        var color = IsCancelling ? cancelled : going;
        castRangeIndicator.Color = color;
        targetLocationIndicator?.ChangeColor(color);
    }

    public void CancelCast() => Owner.Active = false;

    protected override void Deactivated()
    {
        castRangeIndicator.TurnOff();
        targetLocationIndicator?.DestroyIndicator();
        targetLocationIndicator = null;
        spellJoystick.Close();
        cancelCast.Owner.Active = false;
    }
}
