/*
 * Stores a rectangle as its lower left corner and its size, and computes the other edges, the
 * centre and the area from them on demand. Sizes are expected to be zero or more, which Common
 * keeps up by clamping.
 */
namespace Engine;

/// <summary>An axis-aligned rectangle, y up.</summary>
public readonly record struct Box(Vector2 Min, Vector2 Size)
{
    public Box(float left, float bottom, float width, float height)
        : this(new(left, bottom), new(width, height)) { }

    public float Left => Min.X;
    public float Bottom => Min.Y;
    public float Right => Min.X + Size.X;
    public float Top => Min.Y + Size.Y;
    public float Width => Size.X;
    public float Height => Size.Y;
    public float Area => Size.X * Size.Y;
    public Vector2 Center => Min + Size / 2;
    public Vector2 Max => Min + Size;

    /// <summary>
    /// Points on the edges count as inside, whereas boxes that merely touch do not overlap.
    /// </summary>
    public bool Contains(Vector2 point) => point.X >= Left && point.X <= Right && point.Y >= Bottom && point.Y <= Top;

    public bool Overlaps(in Box other) => Left < other.Right && other.Left < Right && Bottom < other.Top && other.Bottom < Top;

    /// <summary>The bounding box of this box after a transformation.</summary>
    public Box Placed(in Matrix4x4 at)
    {
        var middle = Vector2.Transform(Center, at);
        // Absolute values keep a turned or mirrored side from cancelling the other. A 4 by 2 box
        // turned by 90 degrees gets half sizes 1 and 2, so it becomes 2 by 4.
        var half = (Vector2.Abs(new(at.M11, at.M12)) * Width + Vector2.Abs(new(at.M21, at.M22)) * Height) / 2;
        return new(middle - half, half * 2);
    }

    /// <summary>
    /// Scales about the origin, so the box moves as well as grows.
    /// </summary>
    public static Box operator *(in Box box, float factor) => new(box.Min * factor, box.Size * factor);

    /// <summary>The intersection of two boxes; empty if they don't overlap.</summary>
    public static Box Common(in Box a, in Box b)
    {
        var low = Vector2.Max(a.Min, b.Min);
        // For spans 0 to 2 and 5 to 6 the difference is -3, which becomes a width of 0 at 5.
        return new(low, Vector2.Max(Vector2.Min(a.Max, b.Max) - low, Vector2.Zero));
    }

    /// <summary>The smallest box that contains both.</summary>
    public static Box Around(in Box a, in Box b)
    {
        var low = Vector2.Min(a.Min, b.Min);
        return new(low, Vector2.Max(a.Max, b.Max) - low);
    }
}
