using CastType = Unit.Spell.CastType;
using Spell = Unit.Spell;

// Shows where a spell goes while the player holds its button, and sends it there. It is active meanwhile.
public sealed partial class ControlSpellCast : Component
{
    static readonly Color going = "#2FA8FF",
        cancelled = "#FF5A4D";

    public static ControlSpellCast? instance;

    public required SpellRangeIndicator castRangeIndicator;
    public required SpellJoyStick spellJoystick;
    public required CancelCast cancelCastScript;
    public required MovementIndicator movementIndicator;

    Spell? spell;

    public SpellIndicator? TargetLocationIndicator { get; private set; }

    // Not after the server has cancelled it, or when another finger aims another spell.
    public bool IsAiming(Spell aimed) => Owner.IsActive && aimed == spell;

    protected override void Created() => instance = this;

    protected override void Destroyed()
    {
        if (instance == this)
            instance = null;
    }

    // Shows what helps to aim a spell.
    public void SetSmartCastIndicator(Spell spell)
    {
        CancelCast();
        this.spell = spell;
        Owner.Active = cancelCastScript.Owner.Active = true;
        if (spell.castType is CastType.targeted or CastType.targetedAutomaticContinuous or CastType.targetedZone or CastType.zone)
        {
            castRangeIndicator.AdjustRange(spell.range);
            castRangeIndicator.TurnOn(spell.unit);
        }
        CreateSpellIndicator(spell);
        ChangeColor(going);
    }

    void CreateSpellIndicator(Spell spell)
    {
        if (NameOfIndicator(spell) is not { } name)
            return;
        var point = spell.GetTitle() is "Blink" or "Phase" ? FindForwardJumpLocation(spell) : FindBestTargetLocation(spell);
        TargetLocationIndicator = EffectsManager.GetSpellIndicators(name)?.Find<SpellIndicator>();
        TargetLocationIndicator?.SetupSpellIndicator(spell, spell.unit, point, spellJoystick);
    }

    // Spells can have a mark of their own.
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

    Vector2 FindForwardJumpLocation(Spell spell) => spell.unit.position + movementIndicator.CurrentDirection * spell.range;

    // At somebody if there is anybody, else a step ahead.
    Vector2 FindBestTargetLocation(Spell spell) =>
        SpellTargets.FindNearestTarget(spell)?.position ?? spell.unit.position + movementIndicator.CurrentDirection;

    protected override void Step()
    {
        if (spell == null || UserInterface.instance?.controlUnit != spell.unit)
            CancelCast();
        else
            ChangeColor(cancelCastScript.IsHighlighted ? cancelled : going);
    }

    void ChangeColor(Color color)
    {
        castRangeIndicator.ChangeColor(color);
        TargetLocationIndicator?.ChangeColor(color);
    }

    public void CancelCast() => Owner.Active = false;

    protected override void Deactivated()
    {
        castRangeIndicator.TurnOff();
        TargetLocationIndicator?.DestroyIndicator();
        TargetLocationIndicator = null;
        spellJoystick.TurnOff();
        cancelCastScript.Owner.Active = false;
    }
}
