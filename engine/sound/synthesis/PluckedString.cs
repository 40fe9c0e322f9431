/*
 * Fills a delay line with noise once, then lets Fill read it, filter it and write it back, so the
 * tone darkens and fades. Pitch is fixed by the constructor; Fill ignores step and shape.
 */
using System.Runtime.CompilerServices;

namespace Engine.Synthesis;

// Karplus-Strong: noise circulates in a delay line of one period and is low-passed on each pass.
sealed class PluckedString : Generator
{
    readonly float[] line;
    readonly float soft,
        loss,
        tuning;
    float last,
        lastIn,
        lastOut;
    int at;

    public PluckedString(float hertz, float ring, float bright, SeededDice dice)
    {
        soft = 0.5f * (1 - bright);
        // The string makes hertz * ring passes in ring seconds, so this loss per pass leaves a
        // thousandth by then.
        loss = MathF.Pow(0.001f, 1 / (hertz * ring));
        // The low-pass itself delays by about soft samples, which the line must not add again.
        float delay = Synth.Rate / hertz - soft;
        // Leaves normally 0.1 to 1.1 samples for the all-pass: a delay of 100.05 gives 99 and
        // 1.05.
        line = new float[Math.Max(1, (int)(delay - 0.1f))];
        float fraction = delay - line.Length;
        tuning = (1 - fraction) / (1 + fraction);

        float smooth = 0,
            mean = 0;
        foreach (ref float sample in line.AsSpan())
        {
            smooth += (dice.Noise() - smooth) * (0.15f + 0.85f * bright);
            sample = smooth;
            mean += smooth / line.Length;
        }
        // The low-pass hardly weakens a constant offset, so it would linger in the loop.
        foreach (ref float sample in line.AsSpan())
            sample -= mean;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public override void Fill(Span<float> block, float step, float shape)
    {
        foreach (ref float sample in block)
        {
            sample = line[at];
            float filtered = loss * ((1 - soft) * sample + soft * last);
            // An all-pass that supplies the fraction of a sample the line cannot.
            lastOut = tuning * filtered + lastIn - tuning * lastOut;
            lastIn = filtered;
            last = sample;
            line[at] = lastOut;
            if (++at == line.Length)
                at = 0;
        }
    }
}
