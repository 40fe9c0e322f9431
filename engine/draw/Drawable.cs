namespace Engine;

/// <summary>A component that cameras draw. Sorted by layer, then order, then depth (larger z first).</summary>
public abstract class Drawable : Component
{
    public int Layer { get; set; }
    public int Order { get; set; }

    /// <summary>Its bounding box in world space.</summary>
    public abstract Box Bounds { get; }

    /// <summary>Works without a window too.</summary>
    public bool IsVisibleTo(Camera camera) => IsRunning && camera.Sees(Bounds);

    protected internal abstract void Draw(Painter painter);

    // Returns an empty box if `Bounds` throws.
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

    // An exception skips only this drawable.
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
        if (Owner.FindAbove<Canvas>() == null) // otherwise the canvas draws it
            FrameRenderer.Add(this);
    }

    protected internal override void Deactivated() => FrameRenderer.Remove(this);

    // The lowest 16 bits are the list index, which keeps the sort stable.
    internal ulong SortKey(int index)
    {
        uint depth = BitConverter.SingleToUInt32Bits(Owner.Matrix.M43);
        depth = (depth & 0x80000000) != 0 ? depth : ~depth & 0x7FFFFFFF; // far first
        return (ulong)(byte)(Layer + 128) << 56 | (ulong)(ushort)(Order + 32768) << 40 | (ulong)(depth >> 8) << 16 | (ushort)index;
    }
}
