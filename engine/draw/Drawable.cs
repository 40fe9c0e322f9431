namespace Engine;

/// <summary>What a camera can see. Drawn by layer, then order, then depth: larger z first.</summary>
public abstract class Drawable : Component
{
    public int Layer { get; set; }
    public int Order { get; set; }

    /// <summary>The rectangle of the world that it may touch.</summary>
    public abstract Box Bounds { get; }

    /// <summary>Works without a window too.</summary>
    public bool IsVisibleTo(Camera camera) => IsRunning && camera.Sees(Bounds);

    protected internal abstract void Draw(Painter painter);

    // Empty after an error.
    internal Box TryBounds()
    {
        try
        {
            return Bounds;
        }
        catch (Exception error)
        {
            Log.Failure(this, error);
            return default;
        }
    }

    // An error leaves out only what this one draws.
    internal void TryDraw(Painter painter)
    {
        try
        {
            Draw(painter);
        }
        catch (Exception error)
        {
            painter.Material = null;
            Log.Failure(this, error);
        }
    }

    protected internal override void Activated()
    {
        if (Owner.FindAbove<Canvas>() == null) // else that draws it
            Picturing.Add(this);
    }

    protected internal override void Deactivated() => Picturing.Remove(this);

    // Sorts as an integer; the last 16 bits are the place in the list, so that equals keep their order.
    internal ulong SortKey(int index)
    {
        uint depth = BitConverter.SingleToUInt32Bits(Owner.Matrix.M43);
        depth = (depth & 0x80000000) != 0 ? depth : ~depth & 0x7FFFFFFF; // far first
        return (ulong)(byte)(Layer + 128) << 56 | (ulong)(ushort)(Order + 32768) << 40 | (ulong)(depth >> 8) << 16 | (ushort)index;
    }
}
