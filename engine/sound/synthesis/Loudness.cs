using System.Runtime.CompilerServices;

namespace Engine.Synthesis;

// Loudness according to ITU-R BS.1770.
static class Loudness
{
    // The loudness of the loudest window of the given length, in LUFS.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static float Loudest(ReadOnlySpan<float> left, ReadOnlySpan<float> right, float seconds)
    {
        int window = (int)(seconds * Synth.Rate);
        var power = new float[window]; // of the last samples
        KWeighting leftFilter = new(),
            rightFilter = new();
        double running = 0,
            loudest = 1e-12;
        for (int i = 0, at = 0; i < left.Length; i++)
        {
            float l = leftFilter.Weigh(left[i]),
                r = rightFilter.Weigh(right[i]);
            float now = l * l + r * r;
            running += now - power[at];
            power[at] = now;
            if (++at == window)
                at = 0;
            loudest = Math.Max(loudest, running);
        }
        return (float)(10 * Math.Log10(loudest / window) - 0.691);
    }

    // K-weighting: a 4 dB high shelf, then a high-pass.
    struct KWeighting()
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
