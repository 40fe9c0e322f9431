using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine.Synthesis;

// A growing stereo buffer, with a separate wet send for echo and reverb.
sealed class Mix(bool hasWet, int capacity = 0)
{
    public float[] Left = new float[capacity],
        Right = new float[capacity],
        WetLeft = new float[hasWet ? capacity : 0],
        WetRight = new float[hasWet ? capacity : 0];

    public int Length { get; private set; }

    // Extends it to at least this length.
    public void Reserve(int length)
    {
        if (length <= Length)
            return;
        Length = length;
        if (length <= Left.Length)
            return;
        int size = Math.Max(length, Left.Length * 2);
        Array.Resize(ref Left, size);
        Array.Resize(ref Right, size);
        if (!hasWet)
            return;
        Array.Resize(ref WetLeft, size);
        Array.Resize(ref WetRight, size);
    }

    public void Clear()
    {
        Left.AsSpan(0, Length).Clear();
        Right.AsSpan(0, Length).Clear();
        Length = 0;
    }

    // Gains of left and right for a place from -1 to 1: equal power everywhere, and 1 in the middle.
    public static Vector2 Sides(float pan)
    {
        var (sin, cos) = MathF.SinCos((pan + 1) * MathF.PI / 4);
        return new Vector2(cos, sin) * MathF.Sqrt(2);
    }

    // Adds one channel while its gains glide from one pair to the next.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Add(ReadOnlySpan<float> block, int at, Vector2 sides, Vector2 nextSides, float wet)
    {
        var step = (nextSides - sides) / block.Length;
        for (int i = 0; i < block.Length; i++)
        {
            sides += step;
            var sample = block[i] * sides;
            Left[at + i] += sample.X;
            Right[at + i] += sample.Y;
            if (!hasWet)
                continue;
            WetLeft[at + i] += sample.X * wet;
            WetRight[at + i] += sample.Y * wet;
        }
    }

    // Adds a whole mix.
    public void Add(Mix other, int at, Vector2 sides, float wet)
    {
        Reserve(at + other.Length);
        Add(other.Left.AsSpan(0, other.Length), sides.X, Left.AsSpan(at));
        Add(other.Right.AsSpan(0, other.Length), sides.Y, Right.AsSpan(at));
        if (!hasWet)
            return;
        Add(other.Left.AsSpan(0, other.Length), sides.X * wet, WetLeft.AsSpan(at));
        Add(other.Right.AsSpan(0, other.Length), sides.Y * wet, WetRight.AsSpan(at));
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Add(ReadOnlySpan<float> from, float gain, Span<float> to)
    {
        to = to[..from.Length];
        var wide = MemoryMarshal.Cast<float, Vector<float>>(from);
        var wideTo = MemoryMarshal.Cast<float, Vector<float>>(to);
        for (int i = 0; i < wide.Length; i++)
            wideTo[i] += wide[i] * gain;
        for (int i = wide.Length * Vector<float>.Count; i < from.Length; i++)
            to[i] += from[i] * gain;
    }
}
