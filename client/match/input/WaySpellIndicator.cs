/// An arrow: a line as long as the spell's way, with a head that keeps its shape.
public sealed class WaySpellIndicator : SpellIndicator
{
    /// Game units.
    const float HeadLength = 0.5f;

    public required SceneObject line,
        head;

    private protected override void Fit(Unit.Spell spell)
    {
        size.SetNewSize(1);
        float length = spell.range - HeadLength;
        line.LocalScale = new(length, 1, 1);
        head.LocalPosition = new(length, 0, 0);
    }
}
