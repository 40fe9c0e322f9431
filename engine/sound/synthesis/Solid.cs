using System.Runtime.CompilerServices;

namespace Engine.Synthesis;

// A solid object that is struck. It vibrates in up to 26 modes; their loudness is random, as every hit meets another spot.
sealed class Solid : Generator
{
    const float HighestMode = 15000, // hertz
        Inaudible = 1e-8f; // 80 dB below full scale, squared

    // The number of modes, their distance, whether that grows (above 1) or shrinks upwards, and how much sooner the high ones fade.
    readonly record struct Material(int Modes, float Spacing, float Spread, float Fading);

    struct Mode
    {
        public Vector2 Point,
            Turn;
    }

    readonly Mode[] modes;

    public Solid(Layer layer, float hertz, float ring, SeededDice dice)
    {
        var material = layer.Wave switch
        {
            Wave.Blade => new Material(16, 0.6f, 1.45f, 0.35f),
            Wave.Plate => new Material(26, 0.62f, 1.05f, 0.45f),
            Wave.Timber => new Material(16, 0.7f, 1.1f, 0.9f),
            _ => new Material(26, 0.5f, 0.95f, 0.7f), // stone
        };
        // a hard striker excites the high modes too
        float softness = 2 * (1 - layer.Hard.Draw(dice)),
            power = 0;
        modes = new Mode[material.Modes];
        for (int i = 0; i < modes.Length; i++)
        {
            float place = i == 0 ? 0 : i + 0.6f * dice.Noise(),
                multiple = MathF.Pow(1 + material.Spacing * place, material.Spread),
                amplitude = (0.25f + 0.75f * dice.Next()) * MathF.Pow(multiple, -softness);
            if (hertz * multiple > HighestMode && i > 0)
                break;
            var (sin, cos) = MathF.SinCos(MathF.Tau * hertz * multiple / Synth.Rate);
            float fading = ring * MathF.Pow(multiple, -material.Fading);
            modes[i] = new() { Point = new(amplitude, 0), Turn = new Vector2(cos, sin) * MathF.Pow(0.001f, 1 / (Synth.Rate * fading)) };
            power += amplitude * amplitude;
        }
        foreach (ref var mode in modes.AsSpan())
            mode.Point *= 0.7f / MathF.Sqrt(power);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public override void Fill(Span<float> block, float step, float shape)
    {
        block.Clear();
        foreach (ref var mode in modes.AsSpan())
        {
            if (mode.Point.LengthSquared() < Inaudible)
                continue;
            var (x, y) = (mode.Point.X, mode.Point.Y);
            var (cos, sin) = (mode.Turn.X, mode.Turn.Y);
            foreach (ref float sample in block)
            {
                sample += y;
                (x, y) = (x * cos - y * sin, x * sin + y * cos);
            }
            mode.Point = new(x, y);
        }
    }
}
