/*
 * Adds three low-passed copies of the same white noise, from slow to fast, to a little of the
 * noise itself; their states carry over between blocks, and step and shape have no effect.
 */
using System.Runtime.CompilerServices;

namespace Engine.Synthesis;

// Noise that loses 3 dB an octave.
sealed class PinkNoise(SeededDice dice) : Generator
{
    float slow,
        middle,
        fast;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public override void Fill(Span<float> block, float step, float shape)
    {
        foreach (ref float sample in block)
        {
            float white = dice.Noise();
            slow = 0.99765f * slow + white * 0.0990460f;
            middle = 0.96300f * middle + white * 0.2965164f;
            fast = 0.57000f * fast + white * 1.0526913f;
            sample = (slow + middle + fast + white * 0.1848f) * 0.25f;
        }
    }
}
