using System.Runtime.CompilerServices;

namespace Engine;

// A clip in the mixer. Its gains glide to where they are wanted, so that nothing clicks.
sealed class MixerVoice
{
    // The share of the way that the gains go in each block: most of it in ten milliseconds.
    const float Glide = 0.2f,
        Inaudible = 0.0001f;

    Heard heard;
    int frame;
    float fraction;
    Vector2 sides;

    public bool IsFree => heard.Samples == null;

    // 0 when it is no longer wanted.
    public int Number => heard.Number;

    public void Follow(in Heard wanted)
    {
        if (IsFree)
        {
            (frame, fraction) = (wanted.Start, 0);
            sides = wanted.Start == 0 ? wanted.Sides : default; // in the middle of a clip it fades in
        }
        heard = wanted;
    }

    // It fades and is then free.
    public void Leave() => (heard.Number, heard.Sides) = (0, default);

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void AddTo(Span<Vector2> block)
    {
        var next = Vector2.Lerp(sides, heard.Sides, Glide);
        var step = (next - sides) / block.Length;
        if (heard.Pitch == 1 && fraction == 0)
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
                fraction += heard.Pitch;
                frame += (int)fraction;
                fraction -= (int)fraction;
            }
        int length = heard.Samples.Length / 2;
        if (heard.Loops)
            frame %= length;
        bool isSilent = frame >= length || Vector2.Max(sides, heard.Sides) is { X: < Inaudible, Y: < Inaudible };
        if (Number == 0 && isSilent)
            heard = default;
    }

    // A smooth curve through the four frames around the playhead.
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
        int length = heard.Samples.Length / 2;
        if ((uint)index >= (uint)length)
        {
            if (!heard.Loops)
                return default;
            index = (index + length) % length;
        }
        return new Vector2(heard.Samples[2 * index], heard.Samples[2 * index + 1]) * (1f / short.MaxValue);
    }
}
