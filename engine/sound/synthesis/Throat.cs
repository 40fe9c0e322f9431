using System.Runtime.CompilerServices;

namespace Engine.Synthesis;

// The voice of a person or a beast: the pulses of the vocal cords and some air, coloured by the resonances of throat and mouth.
sealed class Throat : Generator
{
    // Whoever speaks at this pitch has a throat of human length; a deeper voice comes from a longer one.
    const float HumanPitch = 190; // hertz

    // The vocal cords let air through for this share of a pulse.
    const float Open = 0.6f;

    // What gets past the resonances: without it a voice is hollow between them.
    const float Leak = 0.08f;

    // The resonances in hertz while the mouth says oo, oh, ah, eh and ee.
    static readonly Vector4[] vowels =
    [
        new(320, 780, 2300, 3300),
        new(480, 880, 2450, 3400),
        new(760, 1240, 2600, 3600),
        new(580, 1750, 2600, 3700),
        new(320, 2200, 3000, 3800),
    ];

    // How wide the resonances are in hertz, and how loud. Every second one is turned over, so that none cancels its neighbour.
    static readonly Vector4 widths = new(110, 130, 210, 320),
        gains = new(1, -1, 0.7f, -0.5f);

    readonly float size,
        air,
        rough;
    readonly SeededDice dice;
    float phase,
        pace = 1,
        strength = 1,
        mouth = float.NaN;
    bool isWeak;
    Vector4 a1,
        a2,
        a3,
        s1,
        s2,
        loudness;

    public Throat(Layer layer, float hertz, SeededDice dice)
    {
        this.dice = dice;
        size = MathF.Cbrt(hertz / HumanPitch);
        air = layer.Air.Draw(dice);
        rough = layer.Rough.Draw(dice);
    }

    // The shape is the mouth's: a place in the row of vowels.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public override void Fill(Span<float> block, float step, float shape)
    {
        if (shape != mouth)
            Say(mouth = shape);
        foreach (ref float sample in block)
        {
            phase += step * pace;
            if (phase >= 1)
                Pulse();
            float x = strength * (1 - 2 * phase) + (phase < Open ? air : 0.3f * air) * dice.Noise();
            Vector4 rest = new Vector4(x) - s2,
                band = a1 * s1 + a2 * rest,
                low = s2 + a2 * s1 + a3 * rest;
            s1 = 2 * band - s1;
            s2 = 2 * low - s2;
            sample = Vector4.Dot(band, loudness) + Leak * x;
        }
    }

    // No pulse is as long or as strong as the last, and in a growl every second one is weak.
    void Pulse()
    {
        phase %= 1;
        isWeak = !isWeak;
        pace = 1 + (0.01f + 0.1f * rough) * dice.Noise();
        strength = (1 - 0.3f * rough * dice.Next()) * (isWeak ? 1 - 0.7f * rough : 1);
    }

    // Four filters as in `Filter`, one for each resonance.
    void Say(float vowel)
    {
        vowel = Math.Clamp(vowel, 0, vowels.Length - 1.001f);
        var hertz = Vector4.Lerp(vowels[(int)vowel], vowels[(int)vowel + 1], vowel % 1);
        var damping = widths / hertz;
        var angle = hertz * (size * MathF.PI / Synth.Rate);
        var g = new Vector4(MathF.Tan(angle.X), MathF.Tan(angle.Y), MathF.Tan(angle.Z), MathF.Tan(angle.W));
        a1 = Vector4.One / (Vector4.One + g * (g + damping));
        a2 = g * a1;
        a3 = g * a2;
        loudness = damping * gains;
    }
}
