/*
 * Turns outlines into the cells and portals that NavigationMesh searches. Cut collects the sides
 * of the ground and its holes as edges, finds the x values where their vertical order can change,
 * and sweeps the columns between these from left to right. Column reads each strip from bottom to
 * top into cells. A cell whose two edges carry on is widened, and a new one is joined to the cells
 * of the column before it.
 */
namespace Engine;

// Splits a polygon with holes into trapezoids by drawing a vertical line through every corner. Holes may touch and overlap each other
// and the border.
static class NavigationCellBuilder
{
    // Narrower gaps are closed.
    const float Narrowest = 0.02f;

    public static NavigationCell[] Cut(IReadOnlyList<Vector2> walkable, IEnumerable<IReadOnlyList<Vector2>> blocked)
    {
        var edges = new List<NavigationEdge>();
        AddEdges(edges, walkable, isHole: false);
        foreach (var hole in blocked)
            AddEdges(edges, hole, isHole: true);

        var cells = new List<NavigationCell>();
        List<NavigationCell> before = [];
        var lines = Lines(edges);
        for (int i = 0; i + 1 < lines.Count; i++)
        {
            var now = Column(edges, lines[i], lines[i + 1]);
            for (int k = 0; k < now.Count; k++)
            {
                var cell = now[k];
                // Edges are records and compare by value. Putting the old cell into `now` lets the
                // next column widen it again.
                if (before.Find(c => c.Low == cell.Low && c.High == cell.High) is { } same)
                {
                    same.Right = cell.Right;
                    now[k] = same;
                    continue;
                }
                cells.Add(cell);
                foreach (var neighbour in before)
                    Join(neighbour, cell);
            }
            before = now;
        }
        return [.. cells];
    }

    // Counter-clockwise, the inside is above the sides that run to the right.
    static void AddEdges(List<NavigationEdge> edges, IReadOnlyList<Vector2> corners, bool isHole)
    {
        float area = 0;
        for (int i = 0; i < corners.Count; i++)
            area += Vector2.Cross(corners[i], corners[(i + 1) % corners.Count]);
        for (int i = 0; i < corners.Count; i++)
        {
            var (a, b) = (corners[i], corners[(i + 1) % corners.Count]);
            (a.X, b.X) = (Snap(a.X), Snap(b.X));
            // Reads as (b.X > a.X) == (area > 0), so either winding works: in a clockwise outline
            // the sides that run to the left are the lower ones and get 1.
            int step = b.X > a.X == area > 0 ? 1 : -1;
            // A vertical side would divide by zero in HeightAt. Its x still becomes a line through
            // the sides next to it.
            if (a.X != b.X)
                edges.Add(a.X < b.X ? new(a, b, step, isHole) : new(b, a, step, isHole));
        }
    }

    // Rounds x so that nearly equal lines merge instead of forming slivers.
    static float Snap(float x) => MathF.Round(x, 3);

    // Every x at which a side begins, ends or crosses another.
    static List<float> Lines(List<NavigationEdge> edges)
    {
        var lines = new SortedSet<float>();
        for (int i = 0; i < edges.Count; i++)
        {
            var one = edges[i];
            lines.Add(one.A.X);
            lines.Add(one.B.X);
            for (int k = 0; k < i; k++)
            {
                float left = MathF.Max(one.A.X, edges[k].A.X),
                    right = MathF.Min(one.B.X, edges[k].B.X);
                if (left >= right)
                    continue;
                float a = one.HeightAt(left) - edges[k].HeightAt(left),
                    b = one.HeightAt(right) - edges[k].HeightAt(right);
                // Opposite signs mean that the two sides swap places. With a gap of 1 at x = 0 and
                // −3 at x = 4, they cross at 0 + 4 · 1 / 4 = 1.
                if (a * b < 0)
                    lines.Add(Snap(left + (right - left) * a / (a - b)));
            }
        }
        return [.. lines];
    }

    // The walkable cells between two neighbouring lines, from bottom to top.
    static List<NavigationCell> Column(List<NavigationEdge> edges, float left, float right)
    {
        float middle = (left + right) / 2;
        var cells = new List<NavigationCell>();
        NavigationEdge? low = null;
        int ground = 0,
            holes = 0;
        // Crossings are lines too, so the order at the middle holds for the whole column, rounding
        // aside.
        foreach (var edge in edges.Where(e => e.A.X < middle && e.B.X > middle).OrderBy(e => e.HeightAt(middle)))
        {
            if (edge.IsHole)
                holes += edge.Step;
            else
                ground += edge.Step;
            // Counting copes with overlaps. Going up past the floor (ground 1), two hole bottoms
            // (holes 2), two hole tops (holes 0) and the ceiling (ground 0) gives two cells: floor
            // to first hole bottom, and last hole top to ceiling.
            bool isFree = ground > 0 && holes == 0;
            if (low != null && !isFree)
                cells.Add(new(low, edge, left, right));
            low = isFree ? low ?? edge : null;
        }
        return cells;
    }

    static void Join(NavigationCell left, NavigationCell right)
    {
        // The left cell ends at this x, so the opening is what their heights share here. It comes
        // out negative if they lie apart.
        float x = right.Left,
            low = MathF.Max(left.Low.HeightAt(x), right.Low.HeightAt(x)),
            high = MathF.Min(left.High.HeightAt(x), right.High.HeightAt(x));
        if (high - low < Narrowest)
            return;
        left.Portals.Add(new(right, x, low, high));
        right.Portals.Add(new(left, x, low, high));
    }
}
