namespace Engine;

/// <summary>Ground on which agents find their way.</summary>
public sealed class NavigationMesh : IShared
{
    readonly NavigationCell[] cells;
    readonly PriorityQueue<NavigationCell, float> open = new();
    readonly List<NavigationDoor> doors = [];
    int searches;

    public NavigationMesh(IReadOnlyList<Vector2> walkable, IEnumerable<IReadOnlyList<Vector2>> blocked) =>
        cells = NavigationGround.Cut(walkable, blocked);

    /// <summary>The nearest walkable point, if there is one within the radius.</summary>
    public Vector2? Nearest(Vector2 point, float radius) => Find(point, radius)?.Point;

    /// <summary>Fills the list with the corners at which one turns, the target last. False when no way leads there.</summary>
    public bool FindWay(Vector2 from, Vector2 to, List<Vector2> corners)
    {
        corners.Clear();
        if (Find(from, float.PositiveInfinity) is not { } start || Find(to, float.PositiveInfinity) is not { } end)
            return false;
        if (!Search(start.Cell, start.Point, end.Cell, end.Point))
            return false;
        doors.Clear();
        for (var cell = end.Cell; cell != start.Cell; cell = cell.From!)
            doors.Add(cell.Door);
        doors.Reverse();
        Tighten(start.Point, end.Point, corners);
        return true;
    }

    (NavigationCell Cell, Vector2 Point)? Find(Vector2 point, float radius)
    {
        (NavigationCell, Vector2)? found = null;
        foreach (var cell in cells)
        {
            if (cell.Contains(point))
                return (cell, point);
            var near = cell.Nearest(point);
            float distance = Vector2.Distance(point, near);
            if (distance <= radius)
                (found, radius) = ((cell, near), distance);
        }
        return found;
    }

    // From cell to cell, those first that promise the shortest way.
    bool Search(NavigationCell start, Vector2 from, NavigationCell end, Vector2 to)
    {
        searches++;
        open.Clear();
        (start.Search, start.IsDone, start.Cost, start.Entry) = (searches, false, 0, from);
        open.Enqueue(start, 0);
        while (open.TryDequeue(out var cell, out _))
        {
            if (cell == end)
                return true;
            if (cell.IsDone)
                continue;
            cell.IsDone = true;
            foreach (var door in cell.Doors)
            {
                var next = door.Into;
                var entry = Cross(door, cell.Entry, to);
                float cost = cell.Cost + Vector2.Distance(cell.Entry, entry);
                if (next.Search == searches && (next.IsDone || next.Cost <= cost))
                    continue;
                (next.Search, next.IsDone, next.Cost, next.Entry, next.From, next.Door) = (searches, false, cost, entry, cell, door);
                open.Enqueue(next, cost + Vector2.Distance(entry, to));
            }
        }
        return false;
    }

    // Where one goes through a door on the way to a target.
    static Vector2 Cross(NavigationDoor door, Vector2 from, Vector2 to)
    {
        float share = (door.X - from.X) / (to.X - from.X);
        float y = share is >= 0 and <= 1 ? float.Lerp(from.Y, to.Y, share) : from.Y;
        return new(door.X, Math.Clamp(y, door.Low, door.High));
    }

    // Pulls the way through the doors tight like a string.
    void Tighten(Vector2 from, Vector2 to, List<Vector2> corners)
    {
        Vector2 apex = from,
            left = from,
            right = from;
        int leftDoor = 0,
            rightDoor = 0;
        for (int i = 0; i <= doors.Count; i++)
        {
            var (nextLeft, nextRight) = i < doors.Count ? Sides(i) : (to, to);
            if (Vector2.Cross(right - apex, nextRight - apex) >= 0)
            {
                if (apex == right || Vector2.Cross(left - apex, nextRight - apex) < 0)
                    (right, rightDoor) = (nextRight, i);
                else
                {
                    Turn(corners, left);
                    (apex, right, i, rightDoor) = (left, left, leftDoor, leftDoor);
                    continue;
                }
            }
            if (Vector2.Cross(left - apex, nextLeft - apex) <= 0)
            {
                if (apex == left || Vector2.Cross(right - apex, nextLeft - apex) > 0)
                    (left, leftDoor) = (nextLeft, i);
                else
                {
                    Turn(corners, right);
                    (apex, left, i, leftDoor) = (right, right, rightDoor, rightDoor);
                }
            }
        }
        Turn(corners, to);
    }

    static void Turn(List<Vector2> corners, Vector2 at)
    {
        if (corners.Count == 0 || corners[^1] != at)
            corners.Add(at);
    }

    // The two ends of a door as one sees them walking through.
    (Vector2 Left, Vector2 Right) Sides(int index)
    {
        var door = doors[index];
        Vector2 low = new(door.X, door.Low),
            high = new(door.X, door.High);
        return door.Into.Left >= door.X ? (high, low) : (low, high);
    }
}
