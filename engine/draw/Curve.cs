namespace Engine;

/// <summary>A number over 0 to 1: <c>new Curve { { 0, 1 }, { 0.5f, 1.2f }, { 1, 0 } }</c>.</summary>
public sealed class Curve() : Ramp<float>(0)
{
    public float Peak => points.Max(p => p.Value);

    private protected override float Mix(float from, float to, float share) => from + (to - from) * share;
}
