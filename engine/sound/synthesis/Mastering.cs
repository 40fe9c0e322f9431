using System.Runtime.CompilerServices;

namespace Engine.Synthesis;

// The last stage of synthesis: removes rumble, trims the end or closes the loop, and normalises the loudness.
static class Mastering
{
    const float Rumble = 25, // hertz
        HighestPeak = 0.891f, // -1 dBFS
        Silence = 0.001f; // 60 dB below the peak

    const int LongestTail = Synth.Rate / 10, // room for the rumble filter's tail
        Fade = Synth.Rate / 100;

    // A loop's length is in samples, 0 for a sound that ends.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static short[] Master(Mix mix, int loop, float level)
    {
        mix.Reserve(Math.Max(mix.Length + LongestTail, loop));
        int length = loop > 0 ? loop : mix.Length;
        Span<float> left = Clean(mix.Left.AsSpan(0, mix.Length), length),
            right = Clean(mix.Right.AsSpan(0, mix.Length), length);
        float peak = MathF.Max(Peak(left), Peak(right));
        if (peak == 0)
            return new short[2 * length];
        float gain = MathF.Pow(10, (level - Loudness.Loudest(left, right, loop > 0 ? 3 : 0.2f)) / 20);
        gain = MathF.Min(gain, HighestPeak / peak);
        if (loop == 0)
        {
            length = 1 + Math.Max(LastAbove(left, peak * Silence), LastAbove(right, peak * Silence));
            int fade = Math.Min(Fade, length);
            for (int i = 0; i < fade; i++)
            {
                left[length - 1 - i] *= i / (float)fade;
                right[length - 1 - i] *= i / (float)fade;
            }
        }
        var samples = new short[2 * length];
        for (int i = 0; i < length; i++)
        {
            samples[2 * i] = (short)MathF.Round(left[i] * gain * short.MaxValue);
            samples[2 * i + 1] = (short)MathF.Round(right[i] * gain * short.MaxValue);
        }
        return samples;
    }

    // Filters out rumble and wraps anything past `length` around to the start.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static Span<float> Clean(Span<float> side, int length)
    {
        var filter = new Filter(Rumble, 0.7f);
        for (int i = 0; i < side.Length; i++)
        {
            float clean = filter.Run(side[i]).High;
            side[i] = clean;
            if (i >= length)
                side[i % length] += clean;
        }
        return side[..length];
    }

    static float Peak(ReadOnlySpan<float> side)
    {
        float peak = 0;
        foreach (float sample in side)
            peak = MathF.Max(peak, MathF.Abs(sample));
        return peak;
    }

    static int LastAbove(ReadOnlySpan<float> side, float level)
    {
        int last = side.Length - 1;
        while (last > 0 && MathF.Abs(side[last]) < level)
            last--;
        return last;
    }
}
