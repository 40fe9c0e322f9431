using System.Runtime.CompilerServices;

namespace Engine.Synthesis;

// A sum of fading sines, as metal, wood, a bell or a drum's skin gives when it is struck, and a string when it is plucked.
sealed class StruckBody : Generator
{
    const float HighestPartial = 16000,
        Stiffness = 0.00003f,
        Inaudible = 1e-8f; // 80 dB below full scale, squared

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

    // Decaying sines, each computed as a point that spirals inwards. The processor turns several at once.
    struct Group
    {
        public Vector<float> X,
            Y,
            Cos,
            Sin;

        public readonly bool IsHeard => Vector.Dot(X, X) + Vector.Dot(Y, Y) > Inaudible;
    }

    readonly Group[] groups;

    // Each partial has its hertz, amplitude and ring time.
    StruckBody(Vector3[] partials)
    {
        int size = Vector<float>.Count;
        groups = new Group[(partials.Length + size - 1) / size];
        Span<float> amplitude = stackalloc float[size],
            cos = stackalloc float[size],
            sin = stackalloc float[size];
        for (int i = 0; i < groups.Length; i++)
        {
            amplitude.Clear();
            for (int k = 0; k < size && i * size + k < partials.Length; k++)
            {
                var partial = partials[i * size + k];
                float fading = MathF.Pow(0.001f, 1 / (Synth.Rate * partial.Z));
                amplitude[k] = partial.Y;
                cos[k] = fading * MathF.Cos(MathF.Tau * partial.X / Synth.Rate);
                sin[k] = fading * MathF.Sin(MathF.Tau * partial.X / Synth.Rate);
            }
            groups[i] = new()
            {
                X = new(amplitude),
                Cos = new(cos),
                Sin = new(sin),
            };
        }
    }

    public static StruckBody Strike(Wave wave, float hertz, float ring, float bright)
    {
        var table = wave switch
        {
            Wave.Metal => metal,
            Wave.Wood => wood,
            Wave.Bell => bell,
            _ => skin,
        };
        return new([
            .. table
                .Where(p => hertz * p.X <= HighestPartial)
                .Select(p => new Vector3(hertz * p.X, p.Y * (p.X > 1 ? 2 * bright : 1) * 0.6f, ring * p.Z)),
        ]);
    }

    // A string is stiff, so its upper partials are a little sharp. The duller it is, the sooner they fade.
    public static StruckBody Pluck(Layer layer, float hertz, float ring, float bright)
    {
        float[] amplitudes = new Spectrum(layer, hertz).Draw();
        var partials = new Vector3[amplitudes.Length];
        for (int i = 0; i < partials.Length; i++)
        {
            int n = i + 1;
            float fading = MathF.Pow(n, 2 * bright - 2);
            partials[i] = new(hertz * n * (1 + Stiffness * n * n), amplitudes[i] * MathF.Pow(n, bright - 0.5f), ring * fading);
        }
        return new(partials);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public override void Fill(Span<float> block, float step, float shape)
    {
        block.Clear();
        foreach (ref var group in groups.AsSpan())
        {
            if (!group.IsHeard)
                continue;
            var (x, y, cos, sin) = (group.X, group.Y, group.Cos, group.Sin);
            foreach (ref float sample in block)
            {
                sample += Vector.Sum(y);
                (x, y) = (x * cos - y * sin, x * sin + y * cos);
            }
            (group.X, group.Y) = (x, y);
        }
    }
}
