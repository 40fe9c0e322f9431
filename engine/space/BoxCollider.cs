/*
 * Gives Collider a rectangle in the object's own space, into which Collider transforms points and
 * rays before it asks.
 */
namespace Engine;

/// <summary>A rectangular collider.</summary>
public sealed class BoxCollider : Collider
{
    public Box Box
    {
        get;
        set
        {
            // Dropping the cached placement makes the next query work out the bounds from the new
            // box.
            field = value;
            ShapeChanged();
        }
    } = new(-0.5f, -0.5f, 1, 1);

    protected override Box ShapeBounds => Box;

    protected override bool ShapeContains(Vector2 point) => Box.Contains(point);

    protected override bool ShapeCrosses(Vector2 from, Vector2 way, out float share, out Vector2 normal) =>
        Polygons.Crosses([Box.Min, new(Box.Right, Box.Bottom), Box.Max, new(Box.Left, Box.Top)], from, way, out share, out normal);
}
