using System.Runtime.CompilerServices;

namespace Engine.Synthesis;

// A Schroeder reverb: per channel four damped comb filters, then two all-passes.
static class Reverb
{
    const int RightIsLonger = 29;
    const float Damping = 0.6f;

    public static void Add(Mix mix, float amount, float seconds)
    {
        mix.Reserve(mix.Length + (int)(seconds * Synth.Rate));
        Add(mix.WetLeft.AsSpan(0, mix.Length), mix.Left, 0, amount, seconds);
        Add(mix.WetRight.AsSpan(0, mix.Length), mix.Right, RightIsLonger, amount, seconds);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Add(ReadOnlySpan<float> wet, float[] to, int longer, float amount, float seconds)
    {
        Comb a = new(1289 + longer, seconds),
            b = new(1493 + longer, seconds),
            c = new(1709 + longer, seconds),
            d = new(1901 + longer, seconds);
        AllPass first = new(241 + longer),
            second = new(587 + longer);
        for (int i = 0; i < wet.Length; i++)
        {
            float x = wet[i],
                mean = (a.Run(x) + b.Run(x) + c.Run(x) + d.Run(x)) / 4;
            to[i] += second.Run(first.Run(mean)) * amount;
        }
    }

    // A low-passed feedback delay that decays by 60 dB in the given time.
    struct Comb(int delay, float seconds)
    {
        readonly float[] line = new float[delay];
        readonly float feedback = MathF.Pow(0.001f, delay / (seconds * Synth.Rate));
        float dull;
        int at;

        public float Run(float x)
        {
            float y = line[at];
            dull += (y - dull) * Damping;
            line[at] = x + dull * feedback;
            if (++at == line.Length)
                at = 0;
            return y;
        }
    }

    struct AllPass(int delay)
    {
        readonly float[] line = new float[delay];
        int at;

        public float Run(float x)
        {
            float y = line[at] - 0.5f * x;
            line[at] = x + 0.5f * y;
            if (++at == line.Length)
                at = 0;
            return y;
        }
    }
}
