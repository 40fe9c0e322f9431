// A flame that reaches as far as its target. Its pictures are made for a certain length.
public sealed class FlameDistance : Component
{
    const float UsualLength = 2.2f,
        MinDistance = 1;

    public void SetDistance(float distance) => Owner.LocalScale = new(MathF.Max(distance, MinDistance) / UsualLength);
}
