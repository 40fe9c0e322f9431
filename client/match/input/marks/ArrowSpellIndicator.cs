// An arrow as long as the spell's range. Only the shaft is stretched, so the head keeps its shape.
public sealed class ArrowSpellIndicator : SpellIndicator
{
    // Game units.
    const float HeadLength = 0.5f;

    private protected override void Fit(float radius)
    {
        base.Fit(1);
        float length = radius - HeadLength;
        rotationTransform.Children[0].LocalScale = new(length, 1, 1);
        rotationTransform.Children[1].LocalPosition = new(length, 0, 0);
    }
}
