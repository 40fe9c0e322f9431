using CastType = Unit.Spell.CastType;
using Spell = Unit.Spell;

// Shows a spell's aim while its button is held, and casts it. The object is active only while aiming.
public sealed partial class ControlSpellCast : SingleComponent<ControlSpellCast>
{
    static readonly Color aimColor = Color.White,
        cancelColor = Palette.Foe;

    public required SpellRangeIndicator castRangeIndicator;
    public required SpellJoyStick spellJoystick;
    public required CancelCast cancelCastScript;
    public required MovementIndicator movementIndicator;

    Spell? spell;

    public SpellIndicator? TargetLocationIndicator { get; private set; }

    // False once the server has cancelled the cast or another finger aims a different spell.
    public bool IsAiming(Spell aimed) => Owner.IsActive && aimed == spell;

    // Shows the spell's aiming aids.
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
        ChangeColor(aimColor);
    }

    void CreateSpellIndicator(Spell spell)
    {
        if (NameOfIndicator(spell) is not { } name)
            return;
        var point = spell.GetTitle() is "Blink" or "Phase" ? FindForwardJumpLocation(spell) : FindBestTargetLocation(spell);
        TargetLocationIndicator = EffectsManager.GetSpellIndicators(name)?.Find<SpellIndicator>();
        TargetLocationIndicator?.SetupSpellIndicator(spell, spell.unit, point, spellJoystick, spell.coneAngle);
    }

    // A spell can name its own indicator.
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

    // As far ahead as the spell reaches. A legend that stands still has no walking direction, only the one it was steered in.
    Vector2 FindForwardJumpLocation(Spell spell)
    {
        var way = spell.unit.LastWalkDirection.AsVector2();
        if (way == default)
            way = movementIndicator.CurrentDirection;
        return spell.unit.position + Game.AdjustForEclipseRatioWhilePreservingAngle(way * spell.range);
    }

    // The nearest target, or one step ahead if there is none.
    public Vector2 FindBestTargetLocation(Spell spell) =>
        SpellTargets.FindNearestTarget(spell)?.position ?? spell.unit.position + movementIndicator.CurrentDirection;

    protected override void Step()
    {
        if (spell == null || UserInterface.instance?.controlUnit != spell.unit)
            CancelCast();
        else
            ChangeColor(cancelCastScript.IsHighlighted ? cancelColor : aimColor);
    }

    void ChangeColor(Color color)
    {
        castRangeIndicator.ChangeColor(color);
        TargetLocationIndicator?.ChangeColor(color);
    }

    public void CancelCast() => Stop();

    // Also removes the aiming aids.
    public void Stop() => Owner.Active = false;

    protected override void Deactivated()
    {
        castRangeIndicator.TurnOff();
        TargetLocationIndicator?.DestroyIndicator();
        TargetLocationIndicator = null;
        spellJoystick.TurnOff();
        cancelCastScript.Owner.Active = false;
    }
}
