/*
 * Holds one piece of walkable ground between two outline edges and two vertical lines, and answers
 * point queries on it. NavigationCellBuilder creates the cells, widens them and fills their
 * portals. NavigationMesh then keeps the notes of its path search in the same objects, so a mesh
 * can run only one search at a time.
 */
namespace Engine;

// A trapezoid of walkable ground with vertical left and right sides.
sealed class NavigationCell(NavigationEdge low, NavigationEdge high, float left, float right)
{
    public readonly NavigationEdge Low = low,
        High = high;
    public readonly float Left = left;
    /// <summary>
    /// Moves to the right while the builder meets the same two edges in the next column.
    /// </summary>
    public float Right = right;
    public readonly List<NavigationPortal> Portals = [];

    // state of the path search
    public int Search;
    /// <summary>
    /// This and the fields below count only while Search equals the mesh's current search number.
    /// </summary>
    public bool IsDone;
    public float Cost;
    public Vector2 Entry;
    public NavigationCell? From;
    public NavigationPortal Portal;

    public bool Contains(Vector2 point) =>
        point.X >= Left && point.X <= Right && point.Y >= Low.HeightAt(point.X) && point.Y <= High.HeightAt(point.X);

    // The nearest point of its border.
    public Vector2 Nearest(Vector2 point)
    {
        Vector2 a = new(Left, Low.HeightAt(Left)),
            b = new(Right, Low.HeightAt(Right)),
            c = new(Right, High.HeightAt(Right)),
            d = new(Left, High.HeightAt(Left));
        var best = Nearer(point, OnSide(point, a, b), OnSide(point, c, d));
        return Nearer(point, best, Nearer(point, OnSide(point, b, c), OnSide(point, d, a)));
    }

    static Vector2 Nearer(Vector2 point, Vector2 a, Vector2 b) =>
        Vector2.DistanceSquared(point, a) <= Vector2.DistanceSquared(point, b) ? a : b;

    static Vector2 OnSide(Vector2 point, Vector2 a, Vector2 b)
    {
        float length = Vector2.DistanceSquared(a, b);
        // Where a cell tapers to a corner, its vertical side has no length and the division would
        // give NaN.
        return length == 0 ? a : Vector2.Lerp(a, b, Math.Clamp(Vector2.Dot(point - a, b - a) / length, 0, 1));
    }
}
