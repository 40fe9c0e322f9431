using Spell = Unit.Spell;

// A sector of any angle between two edges.
public sealed class ConeSpellIndicator : SpellIndicator
{
    // Degrees by which the edges are turned so that they meet the sector.
    const float edgeVarianceCorrection = 0.2f;

    // A circle, of which only the sector shows.
    public required Image indicator;

    public required Image leftConeEdge,
        rightConeEdge;

    public override void SetupSpellIndicator(Spell spell, Unit unit, Vector2 point, SpellJoyStick joystick, float coneAngle)
    {
        float half = coneAngle / 2;
        leftConeEdge.Owner.Parent!.LocalAngle = half + edgeVarianceCorrection;
        rightConeEdge.Owner.Parent!.LocalAngle = -half - edgeVarianceCorrection;
        indicator.Share = coneAngle / 360;
        indicator.Owner.LocalAngle = half - 90; // it is filled clockwise from the top
        ResetIndicator();
        base.SetupSpellIndicator(spell, unit, point, joystick, coneAngle);
    }

    public override void ChangeColor(Color color)
    {
        base.ChangeColor(color);
        indicator.Color = leftConeEdge.Color = rightConeEdge.Color = color;
    }
}
