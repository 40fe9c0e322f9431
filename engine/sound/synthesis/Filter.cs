using System.Runtime.CompilerServices;

namespace Engine.Synthesis;

// The three outputs of a filter for one sample.
readonly record struct Filtered(float Low, float Band, float High);

// State-variable filter with 12 dB an octave and a movable cutoff.
struct Filter
{
    float damping,
        a1,
        a2,
        a3,
        s1,
        s2;

    public Filter(float hertz, float q) => Set(hertz, q);

    public void Set(float hertz, float q)
    {
        float g = MathF.Tan(MathF.PI * Math.Clamp(hertz, 20, 18000) / Synth.Rate);
        damping = 1 / q;
        a1 = 1 / (1 + g * (g + damping));
        a2 = g * a1;
        a3 = g * a2;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public Filtered Run(float x)
    {
        float high = x - s2,
            band = a1 * s1 + a2 * high,
            low = s2 + a2 * s1 + a3 * high;
        s1 = 2 * band - s1;
        s2 = 2 * low - s2;
        return new(low, damping * band, x - damping * band - low);
    }
}
