using System.Runtime.CompilerServices;

namespace Engine.Synthesis;

// How loud a layer is over its time.
readonly struct Envelope
{
    readonly float attack,
        decay,
        sustain,
        release,
        hold;

    // Seconds until it is silent.
    public readonly float Length;

    // A note's length, when there is one, says how long the layer is held.
    public Envelope(Layer layer, float ring, float noteLength, SeededDice dice)
    {
        if (layer.Env is { } env)
        {
            (attack, decay) = (env[0].Draw(dice), env[1].Draw(dice));
            if (env.Length == 4)
                (sustain, release) = (env[2].Draw(dice), env[3].Draw(dice));
        }
        else if (layer.IsStruck)
        {
            attack = 0.0005f;
            sustain = 1;
            release = ring * 0.2f;
            noteLength = ring * 0.8f; // it rings out by itself
        }
        else
            (attack, decay) = (0.002f, 0.2f);
        hold = noteLength > 0 ? noteLength : layer.Hold?.Draw(dice) ?? attack + decay;
        Length = release > 0 ? hold + release : attack + decay;
    }

    // Applies the envelope to a block that starts at sample `from`.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Apply(Span<float> block, int from)
    {
        for (int i = 0; i < block.Length; i++)
            block[i] *= At((from + i) * (1f / Synth.Rate));
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    float At(float time)
    {
        float level =
            time < attack ? time / attack * (time / attack)
            : time < attack + decay ? sustain + (1 - sustain) * Cube(1 - (time - attack) / decay)
            : sustain;
        return release > 0 && time > hold ? level * Cube(1 - (time - hold) / release) : level;
    }

    static float Cube(float x) => x <= 0 ? 0 : x * x * x;
}
