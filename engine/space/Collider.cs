namespace Engine;

/// <summary>A shape that points and rays can meet. It follows its object's place, turn and size.</summary>
public abstract class Collider : Component
{
    // worked out anew when the object has moved
    Matrix4x4 placed,
        toShape;
    Box bounds;

    /// <summary>Queries can keep to the colliders of one layer.</summary>
    public string Layer { get; set; } = "";

    /// <summary>The rectangle around the shape, like all that follows in the object's own space.</summary>
    protected abstract Box ShapeBounds { get; }

    protected abstract bool ShapeContains(Vector2 point);

    /// <summary>How far along the way it first crosses the outline, from 0 to 1, and a vector upright on the outline there.</summary>
    protected abstract bool ShapeCrosses(Vector2 from, Vector2 way, out float share, out Vector2 normal);

    protected void ShapeChanged() => placed = default;

    protected internal override void Activated() => Colliders.Running.Add(this);

    protected internal override void Deactivated() => Colliders.Running.Remove(this);

    public bool Contains(Vector2 point)
    {
        Settle();
        return bounds.Contains(point) && ShapeContains(Vector2.Transform(point, toShape));
    }

    internal bool Crosses(Vector2 from, Vector2 way, out float share, out Vector2 normal)
    {
        Settle();
        var (low, high) = (Vector2.Min(from, from + way), Vector2.Max(from, from + way));
        if (low.X > bounds.Right || low.Y > bounds.Top || high.X < bounds.Left || high.Y < bounds.Bottom)
        {
            (share, normal) = (0, default);
            return false;
        }
        if (!ShapeCrosses(Vector2.Transform(from, toShape), Vector2.TransformNormal(way, toShape), out share, out normal))
            return false;
        normal = Vector2.TransformNormal(normal, Matrix4x4.Transpose(toShape)).Unit;
        if (Vector2.Dot(normal, way) > 0)
            normal = -normal;
        return true;
    }

    void Settle()
    {
        ref readonly var now = ref Owner.Matrix;
        if (now == placed)
            return;
        placed = now;
        var shape = ShapeBounds;
        if (!Matrix4x4.Invert(now, out toShape))
            shape = new(float.NaN, float.NaN, 0, 0); // squeezed to nothing
        bounds = shape.Placed(now);
    }
}
