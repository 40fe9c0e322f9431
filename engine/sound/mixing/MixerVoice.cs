using System.Runtime.CompilerServices;
using Engine.Synthesis;

namespace Engine;

// A clip in the mixer. Its gains change gradually to avoid clicks.
sealed class MixerVoice
{
    // The share of the remaining gain change applied per block: most of it within ten milliseconds.
    const float Glide = 0.2f,
        Inaudible = 0.0001f;

    // By so much of e a sound has faded out in its time: 43 decibels.
    const float Faded = 5;

    VoiceState state;
    int frame;
    float fraction;
    Vector2 sides;
    float glide;

    public bool IsFree => state.Samples == null;

    // 0 once it has been stopped.
    public int Number => state.Number;

    public void Follow(in VoiceState wanted)
    {
        if (IsFree)
        {
            frame = wanted.Start;
            fraction = 0;
            sides = wanted.Start == 0 ? wanted.Sides : default; // in the middle of a clip it fades in
        }
        state = wanted;
        glide = Glide;
    }

    // Fades the voice out, after which it is free.
    public void Leave()
    {
        if (state.FadeOut > 0)
            glide = MathF.Min(Glide, Faded * Mixer.Block / (state.FadeOut * Synth.Rate));
        state.Number = 0;
        state.Sides = default;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void AddTo(Span<Vector2> block)
    {
        var next = Vector2.Lerp(sides, state.Sides, glide);
        var step = (next - sides) / block.Length;
        if (state.Pitch == 1 && fraction == 0)
            foreach (ref var sum in block)
            {
                sides += step;
                sum += FrameAt(frame++) * sides;
            }
        else
            foreach (ref var sum in block)
            {
                sides += step;
                sum += Between() * sides;
                fraction += state.Pitch;
                frame += (int)fraction;
                fraction -= (int)fraction;
            }
        int length = state.Samples.Length / 2;
        if (state.Loops)
            frame %= length;
        bool isSilent = frame >= length || Vector2.Max(sides, state.Sides) is { X: < Inaudible, Y: < Inaudible };
        if (Number == 0 && isSilent)
            state = default;
    }

    // Cubic interpolation between the four frames around the playhead.
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    Vector2 Between()
    {
        Vector2 a = FrameAt(frame - 1),
            b = FrameAt(frame),
            c = FrameAt(frame + 1),
            d = FrameAt(frame + 2);
        return b + 0.5f * fraction * (c - a + fraction * (2 * a - 5 * b + 4 * c - d + fraction * (3 * (b - c) + d - a)));
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    Vector2 FrameAt(int index)
    {
        int length = state.Samples.Length / 2;
        if ((uint)index >= (uint)length)
        {
            if (!state.Loops)
                return default;
            index = (index + length) % length;
        }
        return new Vector2(state.Samples[2 * index], state.Samples[2 * index + 1]) * (1f / short.MaxValue);
    }
}
