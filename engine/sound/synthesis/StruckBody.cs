using System.Runtime.CompilerServices;

namespace Engine.Synthesis;

// A sum of fading sines, as metal, wood, a bell or a drum's skin gives when it is struck.
sealed class StruckBody : Generator
{
    const float HighestPartial = 16000;

    // each partial: multiple of the frequency, amplitude, multiple of the ring time
    static readonly Vector3[] metal =
        [new(1, 1, 1), new(2.76f, 0.6f, 0.7f), new(5.4f, 0.4f, 0.45f), new(8.93f, 0.2f, 0.3f), new(13.34f, 0.1f, 0.2f)],
        wood = [new(1, 1, 1), new(2.57f, 0.45f, 0.5f), new(3.95f, 0.3f, 0.3f), new(6.9f, 0.15f, 0.2f)],
        bell =

        [
            new(0.5f, 0.25f, 1.2f),
            new(1, 1, 1),
            new(1.19f, 0.35f, 0.8f),
            new(2, 0.55f, 0.6f),
            new(2.74f, 0.3f, 0.45f),
            new(3.76f, 0.2f, 0.3f),
            new(5.1f, 0.1f, 0.2f),
        ],
        skin = [new(1, 1, 1), new(1.59f, 0.55f, 0.6f), new(2.14f, 0.4f, 0.45f), new(2.65f, 0.25f, 0.35f), new(3.16f, 0.15f, 0.25f)];

    // A decaying sine, computed as a point that spirals inwards.
    struct Partial
    {
        public Vector2 Point,
            Turn;
    }

    readonly Partial[] partials;

    public StruckBody(Wave wave, float hertz, float ring, float bright)
    {
        var table = wave switch
        {
            Wave.Metal => metal,
            Wave.Wood => wood,
            Wave.Bell => bell,
            _ => skin,
        };
        partials = new Partial[table.Count(p => hertz * p.X <= HighestPartial)];
        for (int i = 0; i < partials.Length; i++)
        {
            var (multiple, amplitude, fading) = (table[i].X, table[i].Y, table[i].Z);
            var (sin, cos) = MathF.SinCos(MathF.Tau * hertz * multiple / Synth.Rate);
            partials[i] = new()
            {
                Point = new(amplitude * (multiple > 1 ? 2 * bright : 1) * 0.6f, 0),
                Turn = new Vector2(cos, sin) * MathF.Pow(0.001f, 1 / (Synth.Rate * ring * fading)),
            };
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public override void Fill(Span<float> block, float step, float shape)
    {
        block.Clear();
        foreach (ref var partial in partials.AsSpan())
        {
            var (x, y) = (partial.Point.X, partial.Point.Y);
            var (cos, sin) = (partial.Turn.X, partial.Turn.Y);
            foreach (ref float sample in block)
            {
                sample += y;
                (x, y) = (x * cos - y * sin, x * sin + y * cos);
            }
            partial.Point = new(x, y);
        }
    }
}
