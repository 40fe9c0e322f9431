/*
 * Adds an echo whose repeats change sides, using one circular buffer of the delay's length for
 * each side. The wet signal feeds it, and what comes out goes to both the dry and the wet signal.
 */
using System.Runtime.CompilerServices;

namespace Engine.Synthesis;

// A ping-pong echo. Its repeats also feed the reverb.
static class Echo
{
    const float Inaudible = 0.01f;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Add(Mix mix, float seconds, float feedback, float amount)
    {
        // The feedback must be below 1. At 0.5 the quotient is 6.6, so there are 7 repeats, the
        // last at 0.008.
        int delay = (int)(seconds * Synth.Rate),
            repeats = (int)(MathF.Log(Inaudible) / MathF.Log(feedback)) + 1;
        mix.Reserve(mix.Length + delay * repeats);
        // both hold what comes back after the delay
        float[] left = new float[delay],
            right = new float[delay];
        for (int i = 0, at = 0; i < mix.Length; i++)
        {
            var (fromLeft, fromRight) = (left[at], right[at]);
            // The wet input is taken before the echo is added to it below; otherwise the repeats
            // would be fed back twice.
            left[at] = mix.WetRight[i] + fromRight * feedback;
            right[at] = mix.WetLeft[i] + fromLeft * feedback;
            mix.Left[i] += fromLeft * amount;
            mix.Right[i] += fromRight * amount;
            mix.WetLeft[i] += fromLeft * amount;
            mix.WetRight[i] += fromRight * amount;
            if (++at == delay)
                at = 0;
        }
    }
}
