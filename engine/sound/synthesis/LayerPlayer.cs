/*
 * Turns the layers of a sound into samples and adds them to a mix. `Play` works out the start,
 * pitch and gain of each repeat and makes a new player for it. The constructor draws the random
 * values, so repeats differ where a layer gives ranges. `PlayInto` then runs once from start to
 * end, since the glides it samples only move forward.
 */
using System.Runtime.CompilerServices;

namespace Engine.Synthesis;

// Renders a layer once: wave, drive, filters, envelope, gain, pan.
sealed class LayerPlayer
{
    // Curves, vibrato and tremolo are updated once per block of this many samples; gain and pan are interpolated.
    const int Block = 16;

    readonly Layer layer;
    readonly PlaySettings settings;
    readonly Envelope envelope;
    readonly float length,
        q,
        drive,
        wet;
    readonly Vector3 vibrato; // hertz, semitones, seconds to full
    readonly Vector2 tremolo; // hertz, depth
    readonly Generator generator;
    Vector2 placeSides;
    /// <summary>
    /// NaN differs from every number, so the first call of `SidesAt` computes the sides.
    /// </summary>
    float lastPlace = float.NaN;
    /// <summary>
    /// These can't be readonly: `Glide.At` moves a position inside the struct, and would move only
    /// that of a copy.
    /// </summary>
    Glide frequency,
        gain,
        pan,
        shape;
    MovingFilter high,
        band,
        low;

    LayerPlayer(Layer layer, PlaySettings settings, SeededDice dice)
    {
        this.layer = layer;
        this.settings = settings;
        // The draws share one dice, so changing their order changes how a seed sounds.
        float ring = layer.Ring.Draw(dice);
        envelope = new(layer, ring, settings.NoteLength, dice);
        // A bed ignores the envelope's length and lasts as long as the loop and its surplus.
        length = IsBed ? settings.Loop + Bed.Surplus : envelope.Length;
        frequency = layer.Freq.Draw(length, dice, isHertz: true);
        high = new(Pass.High, layer.High, length, dice);
        band = new(Pass.Band, layer.Band, length, dice);
        low = new(Pass.Low, layer.Low, length, dice);
        gain = layer.Gain.Draw(length, dice);
        pan = layer.Pan.Draw(length, dice);
        var bright = layer.Bright.Draw(length, dice);
        shape = layer.Wave switch
        {
            Wave.Tone => bright,
            Wave.Fm => layer.Index.Draw(length, dice),
            _ => layer.Width.Draw(length, dice),
        };
        q = layer.Q.Draw(dice);
        drive = layer.Drive.Draw(dice);
        float ratio = layer.Ratio.Draw(dice);
        wet = layer.Wet.Draw(dice);
        if (layer.Vibrato is { } v)
            vibrato = new(v[0].Draw(dice), v[1].Draw(dice), v.Length > 2 ? v[2].Draw(dice) : 0);
        if (layer.Tremolo is { } t)
            tremolo = new(t[0].Draw(dice), t[1].Draw(dice));
        // A generator gets the pitch and brightness of the start. Sampling the glides at 0 here
        // does no harm, as rendering begins there too.
        generator = Generator.Create(
            layer,
            frequency.At(0) * settings.Tune,
            ring,
            MathF.Min(1, bright.At(0) * settings.Force),
            ratio,
            dice
        );
    }

    bool IsBed => layer.Bed && settings.Loop > 0;

    public static void Play(Layer[] layers, Mix mix, PlaySettings settings, SeededDice dice)
    {
        foreach (var layer in layers)
        {
            var next = settings with { At = settings.At + layer.At.Draw(dice) };
            // The fraction is dropped: 2.9 plays twice, and below 1 nothing plays.
            int times = layer.Repeat == null ? 1 : (int)layer.Repeat.Times.Draw(dice);
            for (int i = 0; i < times; i++)
            {
                new LayerPlayer(layer, next, dice).PlayInto(mix);
                // Changes add up from one repeat to the next: a gain of 0.5 gives 1, 0.5, 0.25.
                if (layer.Repeat is { } repeat)
                    next = next with
                    {
                        At = next.At + repeat.Every.Draw(dice),
                        Tune = next.Tune * Pitch.Ratio(repeat.Tune.Draw(dice)),
                        Gain = next.Gain * repeat.Gain.Draw(dice),
                    };
            }
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void PlayInto(Mix mix)
    {
        int samples = (int)(length * Synth.Rate),
            start = (int)(settings.At * Synth.Rate);
        mix.Reserve(start + samples);
        // Cutoffs follow the pitch by half its octaves: a tune of 4 only doubles them.
        float filterTune = MathF.Sqrt(settings.Tune),
            force = layer.Wave == Wave.Tone ? settings.Force : 1;
        Span<float> block = stackalloc float[Block];
        var sides = SidesAt(0);
        for (int i = 0; i < samples; i += Block)
        {
            // Only the last block can be shorter: 40 samples make 16, 16 and 8.
            block = block[..Math.Min(Block, samples - i)];
            float time = i / (float)Synth.Rate;
            generator.Fill(block, FrequencyAt(time) / Synth.Rate, shape.At(time) * force);
            if (drive > 0)
                Drive(block);
            // The high-pass has a fixed 0.7, while the layer's `q` goes to the other two. Force
            // also moves the low-pass, so a softer sound is duller.
            high.Apply(block, time, filterTune, 0.7f);
            band.Apply(block, time, filterTune, q);
            low.Apply(block, time, filterTune * settings.Force, q);
            // A bed must not fade with the envelope; its ends are blended to overlap in the loop.
            if (IsBed)
                Bed.Blend(block, i, samples, layer.IsNoise);
            else
                envelope.Apply(block, i);
            // Each block begins with the gains the last one ended on, so there is no jump between
            // blocks. The first has the same gains at both ends.
            var next = SidesAt(time);
            mix.Add(block, start + i, sides, next, wet);
            sides = next;
        }
    }

    float FrequencyAt(float time)
    {
        float hertz = frequency.At(time) * settings.Tune;
        if (vibrato.Y == 0)
            return hertz;
        // With 2 seconds to full, the depth at 0.5 is a quarter. At 0 seconds the comparison
        // fails, so it is full at once and nothing is divided by 0.
        float depth = vibrato.Y * (time < vibrato.Z ? time / vibrato.Z : 1);
        return hertz * Pitch.Ratio(depth * MathF.Sin(MathF.Tau * vibrato.X * time));
    }

    // The gains of left and right.
    Vector2 SidesAt(float time)
    {
        float loudness = settings.Gain * gain.At(time),
            place = pan.At(time);
        // Tremolo only lowers the gain, beginning at full: a depth of 0.4 swings between 1 and
        // 0.6.
        if (tremolo.Y > 0)
            loudness *= 1 - tremolo.Y * (0.5f - 0.5f * MathF.Cos(MathF.Tau * tremolo.X * time));
        if (place != lastPlace)
            placeSides = Mix.Sides(lastPlace = place);
        return loudness * placeSides;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void Drive(Span<float> block)
    {
        // Dividing by this keeps a sample of 1 at 1 while quiet ones rise: at a drive of 2, 0.1
        // becomes 0.2. A drive of 0 would divide by 0, so the caller leaves it out.
        float full = MathF.Tanh(drive);
        foreach (ref float sample in block)
            sample = MathF.Tanh(drive * sample) / full;
    }
}
