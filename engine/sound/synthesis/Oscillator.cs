/*
 * Sums one waveform over several voices, each with a phase counted in turns from 0 to 1. The
 * constructor fixes detunings and starting phases; Fill then adds one voice after another over the
 * whole block and stores its phase, so that the next block continues it. Sine is computed from
 * Triangle, while saw and pulse have their jumps rounded by Corner.
 */
using System.Runtime.CompilerServices;

namespace Engine.Synthesis;

// A steady tone, or several slightly detuned ones with random phases.
sealed class Oscillator : Generator
{
    struct Voice
    {
        public float Phase,
            Detuning;
    }

    readonly Wave wave;
    readonly float scale;
    readonly Voice[] voices;

    public Oscillator(Wave wave, int count, float cents, SeededDice dice)
    {
        this.wave = wave;
        // Voices with random phases add up in power, not amplitude, hence the root: 4 voices are
        // scaled by 0.5 each.
        scale = 1 / MathF.Sqrt(count);
        voices = new Voice[count];
        voices[0].Detuning = 1;
        // Spreads the voices evenly from -cents to +cents: 3 voices at 10 cents get -10, 0 and 10.
        // A single voice keeps phase 0 and factor 1, as count - 1 would be a zero divisor.
        for (int i = 0; i < count && count > 1; i++)
            voices[i] = new() { Phase = dice.Next(), Detuning = Pitch.Ratio(cents / 100 * (2f * i / (count - 1) - 1)) };
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public override void Fill(Span<float> block, float step, float shape)
    {
        block.Clear();
        foreach (ref var voice in voices.AsSpan())
        {
            float phase = voice.Phase,
                own = MathF.Min(HighestStep, step * voice.Detuning);
            foreach (ref float sample in block)
            {
                // The pulse rises at phase 0 and falls at shape, so it needs two corrections of
                // opposite sign, the second shifted to start at shape.
                sample +=
                    scale
                    * wave switch
                    {
                        Wave.Sine => Sine(phase),
                        Wave.Triangle => Triangle(phase),
                        Wave.Saw => 2 * phase - 1 - Corner(phase, own),
                        _ => (phase < shape ? 1 : -1) + Corner(phase, own) - Corner(Wrap(phase + 1 - shape), own),
                    };
                phase = Wrap(phase + own);
            }
            voice.Phase = phase;
        }
    }

    /// <summary>
    /// The added quarter turn makes it start at 0 and rise like a sine: 0.25 gives 1, 0.75 gives
    /// -1.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static float Triangle(float phase) => 1 - 4 * MathF.Abs(Wrap(phase + 0.25f) - 0.5f);

    // A polynomial approximation, several times as fast as `MathF.Sin`.
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static float Sine(float phase)
    {
        float x = Triangle(phase),
            s = x * x;
        return x * (1.5707963f - s * (0.6459641f - s * (0.0796926f - s * (0.0046818f - s * 0.0001604f))));
    }

    /// <summary>
    /// Takes off one turn at most, so the phase must be below 2.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static float Wrap(float phase) => phase >= 1 ? phase - 1 : phase;

    // PolyBLEP: smooths a jump from 1 to -1 to reduce aliasing.
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static float Corner(float phase, float step)
    {
        // Goes from -1 to 0 in the step after the jump, and from 0 to 1 in the step before it. A
        // saw minus this meets at 0 from both sides.
        if (phase < step)
        {
            phase /= step;
            return phase + phase - phase * phase - 1;
        }
        if (phase > 1 - step)
        {
            phase = (phase - 1) / step;
            return phase * phase + phase + phase + 1;
        }
        return 0;
    }
}
