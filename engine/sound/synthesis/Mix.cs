using System.Buffers;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine.Synthesis;

// A growing stereo buffer, with a separate wet send for echo and reverb. The buffers are borrowed: a song's are too big
// to leave to the garbage collector each time.
sealed class Mix : IDisposable
{
    readonly bool hasWet;
    float[] left = [],
        right = [],
        wetLeft = [],
        wetRight = [];
    int capacity;

    public Mix(bool hasWet, int capacity = 0)
    {
        this.hasWet = hasWet;
        Grow(capacity);
    }

    public float[] Left => left;
    public float[] Right => right;
    public float[] WetLeft => wetLeft;
    public float[] WetRight => wetRight;

    public int Length { get; private set; }

    // Extends it to at least this length.
    public void Reserve(int length)
    {
        if (length > capacity)
            Grow(Math.Max(length, capacity * 2));
        Length = Math.Max(Length, length);
    }

    void Grow(int size)
    {
        capacity = size;
        Grow(ref left);
        Grow(ref right);
        if (!hasWet)
            return;
        Grow(ref wetLeft);
        Grow(ref wetRight);
    }

    void Grow(ref float[] side)
    {
        float[] longer = ArrayPool<float>.Shared.Rent(capacity);
        side.AsSpan(0, Length).CopyTo(longer);
        longer.AsSpan(Length, capacity - Length).Clear();
        ArrayPool<float>.Shared.Return(side);
        side = longer;
    }

    public void Dispose()
    {
        foreach (float[] side in (float[][])[left, right, wetLeft, wetRight])
            ArrayPool<float>.Shared.Return(side);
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
