// Scales a flame to reach its target. Unscaled, the art is `UsualLength` long.
public sealed class FlameDistance : Component
{
    const float UsualLength = 2.2f,
        MinDistance = 1;

    public void SetDistance(float distance) => Owner.LocalScale = new(MathF.Max(distance, MinDistance) / UsualLength);
}
