/*
 * Keeps a grid of quarter-unit cells, 308 by 208, that tells where one can walk. The constructor
 * marks the cells whose centres lie in a forest, then floods from the start over the rest. After
 * that the grid is only read: IsFree looks up one cell, and the other queries are built on it.
 */
using System.Numerics;

namespace Quorvale.Battlefield;

// The walkable area: every cell that can be reached from a core without crossing a forest.
sealed class Ground
{
    public const float Width = 77,
        Height = 52;

    const int CellsPerUnit = 4;
    const int Columns = (int)Width * CellsPerUnit,
        Rows = (int)Height * CellsPerUnit;

    /// <summary>
    /// FreeNear takes the first hit, so the order matters: the place itself, then the direct
    /// neighbours, then the diagonal ones.
    /// </summary>
    static readonly Vector2[] around =
    [
        default,
        new(1, 0),
        new(-1, 0),
        new(0, 1),
        new(0, -1),
        new(1, 1),
        new(1, -1),
        new(-1, 1),
        new(-1, -1),
    ];

    readonly bool[] isFree = new bool[Columns * Rows];

    public Ground(IEnumerable<Vector2[]> woods, Vector2 start)
    {
        bool[] isWood = new bool[Columns * Rows];
        foreach (var wood in woods)
            Fill(wood, isWood);
        // The start must lie on the map, as Flood uses its cell as an index. Places that the flood
        // can't reach stay blocked even without a forest.
        Flood(Cell(start), isWood);
    }

    public bool IsFree(Vector2 place)
    {
        int cell = Cell(place);
        return cell >= 0 && isFree[cell];
    }

    // The place itself if it is free, else a free one in a neighbouring cell.
    // The grid is coarser than the outlines that clients walk along.
    public Vector2? FreeNear(Vector2 place)
    {
        foreach (var side in around)
            if (IsFree(place + side / CellsPerUnit))
                return place + side / CellsPerUnit;
        return null;
    }

    // Whether the straight line between two places is walkable.
    public bool IsOpen(Vector2 from, Vector2 to)
    {
        const float step = 0.1f;
        // The extra step keeps the divisor above zero when both places are equal, and each stride
        // at 0.1 or less. A distance of 0.25 gives 3 steps. The end is tested, the start is not.
        int steps = (int)(Vector2.Distance(from, to) / step) + 1;
        var each = (to - from) / steps;
        for (int i = 1; i <= steps; i++)
            if (!IsFree(from + each * i))
                return false;
        return true;
    }

    // Where a short step ends: at an edge it slides along it.
    public Vector2 Slide(Vector2 from, Vector2 to)
    {
        Vector2 across = new(to.X, from.Y),
            along = new(from.X, to.Y);
        // Whoever stands on a blocked cell may go anywhere, or could never get out again.
        return IsFree(to) || !IsFree(from) ? to
            : IsFree(across) ? across
            : IsFree(along) ? along
            : from;
    }

    // The last free place on the way from one place towards another.
    public Vector2 Reach(Vector2 from, Vector2 to)
    {
        // Searches back from the far end in twentieths and tests only these points, not what lies
        // between them.
        for (float share = 1; share > 0; share -= 0.05f)
            if (IsFree(Vector2.Lerp(from, to, share)))
                return Vector2.Lerp(from, to, share);
        return from;
    }

    static int Cell(Vector2 place)
    {
        float x = (place.X + Width / 2) * CellsPerUnit,
            y = (place.Y + Height / 2) * CellsPerUnit;
        // The range is checked before the cast, which cuts towards zero and would turn -0.5 into
        // column 0. The middle of the map (0, 0) gives column 154 and row 104, so cell 104 * 308 +
        // 154 = 32186.
        return x >= 0 && x < Columns && y >= 0 && y < Rows ? (int)y * Columns + (int)x : -1;
    }

    static Vector2 PlaceOf(int cell) =>
        new((cell % Columns + 0.5f) / CellsPerUnit - Width / 2, (cell / Columns + 0.5f) / CellsPerUnit - Height / 2);

    static void Fill(Vector2[] polygon, bool[] cells)
    {
        Vector2 least = polygon.Aggregate(Vector2.Min),
            most = polygon.Aggregate(Vector2.Max);
        for (int cell = 0; cell < cells.Length; cell++)
        {
            var place = PlaceOf(cell);
            // Clamp leaves a place unchanged only within the polygon's bounding box, which spares
            // the costly test elsewhere. The |= keeps cells that an earlier forest has marked.
            if (place == Vector2.Clamp(place, least, most))
                cells[cell] |= Contains(polygon, place);
        }
    }

    static bool Contains(Vector2[] polygon, Vector2 place)
    {
        bool isInside = false;
        for (int i = 0, j = polygon.Length - 1; i < polygon.Length; j = i++)
        {
            Vector2 a = polygon[i],
                b = polygon[j];
            // Counts the edges that a ray to the right crosses; an odd count means inside.
            // Horizontal edges fail the first comparison, so the division never meets a zero.
            if (a.Y > place.Y != b.Y > place.Y && place.X < (b.X - a.X) * (place.Y - a.Y) / (b.Y - a.Y) + a.X)
                isInside = !isInside;
        }
        return isInside;
    }

    void Flood(int start, bool[] isWood)
    {
        var open = new Stack<int>([start]);
        while (open.TryPop(out int cell))
        {
            // A cell can be pushed by several neighbours before its turn, so it is checked when
            // popped. This also ends the loop.
            if (isWood[cell] || isFree[cell])
                continue;
            isFree[cell] = true;
            // Without the column checks the flood would leap between rows: cell 307 ends row 0 and
            // cell 308 begins row 1.
            if (cell % Columns > 0)
                open.Push(cell - 1);
            if (cell % Columns < Columns - 1)
                open.Push(cell + 1);
            if (cell >= Columns)
                open.Push(cell - Columns);
            if (cell < Columns * (Rows - 1))
                open.Push(cell + Columns);
        }
    }
}
