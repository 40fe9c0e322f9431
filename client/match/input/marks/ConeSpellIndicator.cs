// A cone as wide as the spell's angle.
public sealed class ConeSpellIndicator : SpellIndicator
{
    // Degrees between the edges of the picture.
    const float DrawnAngle = 60;

    private protected override void Fit(Unit.Spell spell)
    {
        base.Fit(spell);
        rotationTransform.Children[0].LocalScale = new(1, HalfWidth(spell.coneAngle) / HalfWidth(DrawnAngle), 1);
    }

    static float HalfWidth(float angle) => MathF.Tan(angle * MathF.PI / 360);
}
