using System.Runtime.CompilerServices;

namespace Engine;

// Keeps peaks below full scale. It looks one block ahead, so that its gain can change smoothly.
sealed class Limiter(int blockLength)
{
    const float Ceiling = 0.97f,
        Recovery = 0.004f; // for each block: a quarter of a second from half to full

    readonly Vector2[] held = new Vector2[blockLength];
    float gain = 1,
        heldNeeds = 1;

    // Replaces the block with the previous one, limited.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Run(Span<Vector2> block)
    {
        var peak = Vector2.Zero;
        foreach (var frame in block)
            peak = Vector2.Max(peak, Vector2.Abs(frame));
        float needs = Math.Min(1, Ceiling / Math.Max(peak.X, peak.Y)),
            next = Math.Min(Math.Min(needs, heldNeeds), gain + Recovery),
            step = (next - gain) / block.Length;
        for (int i = 0; i < block.Length; i++)
        {
            gain += step;
            (held[i], block[i]) = (block[i], held[i] * gain);
        }
        gain = next;
        heldNeeds = needs;
    }
}
