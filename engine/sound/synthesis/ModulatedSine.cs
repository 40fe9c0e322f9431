/*
 * Both phases are counted in turns from 0 to 1 and outlive each call to Fill, so consecutive
 * blocks join without a jump.
 */
using System.Runtime.CompilerServices;

namespace Engine.Synthesis;

// Frequency modulation: a sine whose phase another sine moves to and fro.
sealed class ModulatedSine(float ratio) : Generator
{
    float phase,
        modulator;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public override void Fill(Span<float> block, float step, float shape)
    {
        step = MathF.Min(HighestStep, step);
        foreach (ref float sample in block)
        {
            sample = MathF.Sin(MathF.Tau * phase + shape * MathF.Sin(MathF.Tau * modulator));
            phase = (phase + step) % 1;
            // With a ratio of 2, a step of 0.01 moves the modulator by 0.02.
            modulator = (modulator + step * ratio) % 1;
        }
    }
}
