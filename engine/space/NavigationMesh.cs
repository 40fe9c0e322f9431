/*
 * Finds walkable points and paths on ground cut into cells. FindWay first moves both ends onto the
 * ground, then Search picks a chain of cells, and the portals between them are collected by
 * walking back from the end. Tighten pulls the path straight through those portals and writes its
 * corners. The search leaves its state in the cells and reuses the queue and the portal list, so
 * calls of FindWay on one mesh must not overlap.
 */
namespace Engine;

/// <summary>Walkable ground with path finding.</summary>
public sealed class NavigationMesh : IShared
{
    readonly NavigationCell[] cells;
    readonly PriorityQueue<NavigationCell, float> open = new();
    readonly List<NavigationPortal> portals = [];
    int searches;

    public NavigationMesh(IReadOnlyList<Vector2> walkable, IEnumerable<IReadOnlyList<Vector2>> blocked) =>
        cells = NavigationCellBuilder.Cut(walkable, blocked);

    /// <summary>The nearest walkable point, if there is one within the radius.</summary>
    public Vector2? Nearest(Vector2 point, float radius) => Find(point, radius)?.Point;

    /// <summary>Fills the list with the path's corners, the target last. Returns false if there is no path.</summary>
    public bool FindWay(Vector2 from, Vector2 to, List<Vector2> corners)
    {
        corners.Clear();
        // An end that lies off the ground is replaced by the nearest border point, so the last
        // corner can differ from `to`.
        if (Find(from, float.PositiveInfinity) is not { } start || Find(to, float.PositiveInfinity) is not { } end)
            return false;
        if (!Search(start.Cell, start.Point, end.Cell, end.Point))
            return false;
        portals.Clear();
        // The start's own From may be left over from an earlier search, so the walk back has to
        // stop there. If both ends share a cell, no portals are collected and the path is just the
        // target.
        for (var cell = end.Cell; cell != start.Cell; cell = cell.From!)
            portals.Add(cell.Portal);
        portals.Reverse();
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
            {
                // Shrinking the radius means that a later cell must be at least as near to replace
                // this one.
                found = (cell, near);
                radius = distance;
            }
        }
        return found;
    }

    // A* over the cells.
    bool Search(NavigationCell start, Vector2 from, NavigationCell end, Vector2 to)
    {
        // A new number outdates the state in all cells without visiting them. They begin at 0 and
        // the first search is 1, so fresh cells don't match either.
        searches++;
        open.Clear();
        start.Search = searches;
        start.IsDone = false;
        start.Cost = 0;
        start.Entry = from;
        open.Enqueue(start, 0);
        while (open.TryDequeue(out var cell, out _))
        {
            if (cell == end)
                return true;
            // A cheaper way into a cell queues it again, as the queue can't change a priority. The
            // dearer entry comes up later and is dropped here.
            if (cell.IsDone)
                continue;
            cell.IsDone = true;
            foreach (var portal in cell.Portals)
            {
                var next = portal.Into;
                var entry = Cross(portal, cell.Entry, to);
                float cost = cell.Cost + Vector2.Distance(cell.Entry, entry);
                if (next.Search == searches && (next.IsDone || next.Cost <= cost))
                    continue;
                next.Search = searches;
                next.IsDone = false;
                next.Cost = cost;
                next.Entry = entry;
                next.From = cell;
                next.Portal = portal;
                // The straight distance to the target never exceeds the remaining way, so it can
                // steer the search as A* requires.
                open.Enqueue(next, cost + Vector2.Distance(entry, to));
            }
        }
        return false;
    }

    // Estimates where a path towards the target crosses a portal.
    static Vector2 Cross(NavigationPortal portal, Vector2 from, Vector2 to)
    {
        // From (0, 0) to (10, 5), a portal at x = 4 gives a share of 0.4 and y = 2, then clamped
        // to the opening. If the portal lies the other way, or both x are equal and the division
        // gives infinity or NaN, the height stays at from.Y where the test fails.
        float share = (portal.X - from.X) / (to.X - from.X);
        float y = share is >= 0 and <= 1 ? float.Lerp(from.Y, to.Y, share) : from.Y;
        return new(portal.X, Math.Clamp(y, portal.Low, portal.High));
    }

    // The funnel algorithm: finds the shortest path through the portals.
    void Tighten(Vector2 from, Vector2 to, List<Vector2> corners)
    {
        Vector2 apex = from,
            left = from,
            right = from;
        int leftPortal = 0,
            rightPortal = 0;
        // The extra last round treats the target as a portal without width. From (0, 0) through an
        // opening at x = 2 from 1 to 3 to the target (4, 0), the target falls to the right of the
        // funnel, so (2, 1) becomes a corner and then (4, 0) is added.
        for (int i = 0; i <= portals.Count; i++)
        {
            var (nextLeft, nextRight) = i < portals.Count ? Sides(i) : (to, to);
            // Not negative means that the new right end narrows the funnel or keeps it; one that
            // would widen it is ignored.
            if (Vector2.Cross(right - apex, nextRight - apex) >= 0)
            {
                // The end is taken while it stays to the right of the left side. Once it reaches
                // or passes that side, the path must bend around the left end.
                if (apex == right || Vector2.Cross(left - apex, nextRight - apex) < 0)
                {
                    right = nextRight;
                    rightPortal = i;
                }
                else
                {
                    Turn(corners, left);
                    apex = left;
                    right = left;
                    // The loop's i++ resumes at the portal after the one that gave the corner.
                    // Those already passed must be seen again from the new apex.
                    i = leftPortal;
                    rightPortal = leftPortal;
                    continue;
                }
            }
            if (Vector2.Cross(left - apex, nextLeft - apex) <= 0)
            {
                if (apex == left || Vector2.Cross(right - apex, nextLeft - apex) > 0)
                {
                    left = nextLeft;
                    leftPortal = i;
                }
                else
                {
                    Turn(corners, right);
                    apex = right;
                    left = right;
                    i = rightPortal;
                    leftPortal = rightPortal;
                }
            }
        }
        Turn(corners, to);
    }

    static void Turn(List<Vector2> corners, Vector2 at)
    {
        // Neighbouring portals can share an end, and the target may itself be the last corner.
        if (corners.Count == 0 || corners[^1] != at)
            corners.Add(at);
    }

    // A portal's left and right ends, seen in the walking direction.
    (Vector2 Left, Vector2 Right) Sides(int index)
    {
        var portal = portals[index];
        Vector2 low = new(portal.X, portal.Low),
            high = new(portal.X, portal.High);
        // The portal leads to the right if the cell beyond begins at its x; then the upper end is
        // on the left hand.
        return portal.Into.Left >= portal.X ? (high, low) : (low, high);
    }
}
