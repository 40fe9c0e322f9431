/// Opens as wide as the spell.
public sealed class ConeSpellIndicator : SpellIndicator
{
    /// Degrees between the edges of the picture.
    const float DrawnAngle = 60;

    private protected override void Fit(Unit.Spell spell)
    {
        base.Fit(spell);
        indicator[0].Owner.LocalScale = new(1, HalfWidth(spell.coneAngle) / HalfWidth(DrawnAngle), 1);
    }

    static float HalfWidth(float angle) => MathF.Tan(angle * MathF.PI / 360);
}
