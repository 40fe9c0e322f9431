namespace Engine;

/// <summary>A colour over 0 to 1: <c>new Gradient { { 0, "#FFD35C" }, { 1, Color.Clear } }</c>.</summary>
public sealed class Gradient() : Ramp<Color>(Color.White)
{
    private protected override Color Mix(Color from, Color to, float share) => Color.Mix(from, to, share);
}
