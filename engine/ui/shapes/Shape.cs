namespace Engine;

/// <summary>What an interface element shows in its rectangle. Several on one element lie over each other in their order.</summary>
public abstract class Shape : Drawable
{
    public Color Color { get; set; } = Color.White;

    /// <summary>Whether it stops pointers. They then go to its element, and up from there to who cares for them.</summary>
    public bool IsTouchable { get; set; }

    public override Box Bounds => BoundsOf(Owner);

    // The upright rectangle of the world around an element.
    internal static Box BoundsOf(SceneObject element) => element.Rect.Placed(element.Matrix);

    // Whether a point of the world lies in its rectangle, turned as that may be.
    internal bool Covers(Vector2 point) => BoundsOf(Owner).Contains(point) && Owner.Rect.Contains(Owner.ToLocal(new(point, 0)).AsVector2());
}
