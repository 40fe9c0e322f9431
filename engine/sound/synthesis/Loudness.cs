using System.Runtime.CompilerServices;

namespace Engine.Synthesis;

// Loudness after ITU-R BS.1770: power that is weighted as the ear hears it.
static class Loudness
{
    // The loudest stretch of so many seconds, in LUFS.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static float Loudest(ReadOnlySpan<float> left, ReadOnlySpan<float> right, float seconds)
    {
        int window = (int)(seconds * Synth.Rate);
        var power = new float[left.Length];
        Ear leftEar = new(),
            rightEar = new();
        double running = 0,
            loudest = 1e-12;
        for (int i = 0; i < power.Length; i++)
        {
            float l = leftEar.Weigh(left[i]),
                r = rightEar.Weigh(right[i]);
            power[i] = l * l + r * r;
            running += power[i] - (i >= window ? power[i - window] : 0);
            loudest = Math.Max(loudest, running);
        }
        return (float)(10 * Math.Log10(loudest / window) - 0.691);
    }

    // A head lifts the heights by 4 dB; lows count less.
    struct Ear()
    {
        const float Lift = 1.5849f,
            LiftOfMiddle = 1.2587f;

        Filter head = new(1682, 0.7072f),
            lows = new(38.1f, 0.5003f);

        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        public float Weigh(float x)
        {
            var (low, middle, high) = head.Run(x);
            return lows.Run(low + LiftOfMiddle * middle + Lift * high).High;
        }
    }
}
