namespace Engine;

// A piece of walkable ground between two upright lines and two slanted ones.
sealed class NavigationCell(NavigationEdge low, NavigationEdge high, float left, float right)
{
    public readonly NavigationEdge Low = low,
        High = high;
    public readonly float Left = left;
    public float Right = right;
    public readonly List<NavigationDoor> Doors = [];

    // the search for a way
    public int Search;
    public bool IsDone;
    public float Cost;
    public Vector2 Entry;
    public NavigationCell? From;
    public NavigationDoor Door;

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
        return length == 0 ? a : Vector2.Lerp(a, b, Math.Clamp(Vector2.Dot(point - a, b - a) / length, 0, 1));
    }
}

// An upright gap through which one walks into the next cell.
readonly record struct NavigationDoor(NavigationCell Into, float X, float Low, float High);

// A side of the ground's outline from left to right. `Step` is 1 where the ground, or a hole in it, begins above it, −1 where it ends.
sealed record NavigationEdge(Vector2 A, Vector2 B, int Step, bool IsHole)
{
    public float HeightAt(float x) => A.Y + (B.Y - A.Y) * (x - A.X) / (B.X - A.X);
}
