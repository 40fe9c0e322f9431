using System.Runtime.CompilerServices;

namespace Engine.Synthesis;

// A layer that sounds throughout a loop. It is rendered longer than the loop, and the surplus is cross-faded with the start.
static class Bed
{
    // Seconds.
    public const int Surplus = 1;

    // Noise keeps its power while it is blended, a tone its amplitude.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Blend(Span<float> block, int from, int length, bool isNoise)
    {
        for (int i = 0; i < block.Length; i++)
        {
            float share = Math.Min(from + i, length - from - i) / (float)(Surplus * Synth.Rate);
            if (share < 1)
                block[i] *= isNoise ? MathF.Sin(share * MathF.PI / 2) : share;
        }
    }
}
