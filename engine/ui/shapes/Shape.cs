namespace Engine;

/// <summary>The base of interface drawables. Several on one element are drawn in component order.</summary>
public abstract class Shape : Drawable
{
    public Color Color { get; set; } = Color.White;

    /// <summary>Whether pointers hit it. Their events then go to its element or the nearest ancestor that handles them.</summary>
    public bool IsTouchable { get; set; }

    public override Box Bounds => BoundsOf(Owner);

    // An element's axis-aligned bounds in world space.
    internal static Box BoundsOf(SceneObject element) => element.Rect.Placed(element.Matrix);

    // Whether a world point lies within its rectangle, which may be rotated.
    internal bool Covers(Vector2 point) => BoundsOf(Owner).Contains(point) && Owner.Rect.Contains(Owner.ToLocal(new(point, 0)).AsVector2());
}
