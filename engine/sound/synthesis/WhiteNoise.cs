/*
 * Fills blocks with fresh draws from the dice, one per sample; step and shape have no influence.
 */
using System.Runtime.CompilerServices;

namespace Engine.Synthesis;

sealed class WhiteNoise(SeededDice dice) : Generator
{
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public override void Fill(Span<float> block, float step, float shape)
    {
        foreach (ref float sample in block)
            sample = dice.Noise();
    }
}
