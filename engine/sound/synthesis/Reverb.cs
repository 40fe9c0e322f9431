using System.Runtime.CompilerServices;

namespace Engine.Synthesis;

// A Schroeder reverb: per channel eight damped comb filters, then four all-passes.
static class Reverb
{
    const int RightIsLonger = 23;
    const float Damping = 0.6f,
        Loudness = 0.5f; // brings an amount of 0.3 to about 10 dB below the dry sound

    // The share of the opposite side in what each side sends into the room, because a real room answers from everywhere.
    const float Crossing = 0.35f;

    static readonly int[] combDelays = [1116, 1188, 1277, 1356, 1422, 1491, 1557, 1617],
        passDelays = [556, 441, 341, 225];

    public static void Add(Mix mix, float amount, float seconds)
    {
        mix.Reserve(mix.Length + (int)(seconds * Synth.Rate));
        Add(mix.WetLeft.AsSpan(0, mix.Length), mix.WetRight, mix.Left, 0, amount, seconds);
        Add(mix.WetRight.AsSpan(0, mix.Length), mix.WetLeft, mix.Right, RightIsLonger, amount, seconds);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Add(ReadOnlySpan<float> wet, ReadOnlySpan<float> opposite, float[] to, int longer, float amount, float seconds)
    {
        Comb[] combs = [.. combDelays.Select(delay => new Comb(delay + longer, seconds))];
        AllPass[] passes = [.. passDelays.Select(delay => new AllPass(delay + longer))];
        for (int i = 0; i < wet.Length; i++)
        {
            float x = wet[i] + (opposite[i] - wet[i]) * Crossing,
                y = 0;
            foreach (ref var comb in combs.AsSpan())
                y += comb.Run(x);
            foreach (ref var pass in passes.AsSpan())
                y = pass.Run(y);
            to[i] += y * amount * Loudness;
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
