// A fine grid over the left half of the battlefield, on which shapes can be joined, widened and outlined.
// Its units are game units on the ground: what lies further up the screen is less flat than in the picture.
class Cells
{
    const double Size = .05,
        Reach = 40;

    // The deviation that simplifying an outline may cause.
    const double Coarseness = .13;

    const int Columns = (int)(Reach / Size),
        Rows = 2 * Columns;

    // Right, up, left, down.
    static readonly (int x, int y)[] steps = { (1, 0), (0, 1), (-1, 0), (0, -1) };

    readonly bool[,] isSet = new bool[Columns, Rows];

    public delegate bool Shape(double x, double y);

    // Sets every cell in the given width whose middle is inside the shape.
    public void Fill(double left, double right, Shape shape)
    {
        for (int i = Math.Max(0, ColumnOf(left)); i < Math.Min(Columns, ColumnOf(right) + 1); i++)
        for (int j = 0; j < Rows; j++)
            isSet[i, j] |= shape(MiddleOf(i), MiddleOf(j));
    }

    public void Fill((double x, double y)[] polygon) =>
        Fill(
            polygon.Min(p => p.x),
            polygon.Max(p => p.x),
            (x, y) =>
            {
                bool isInside = false;
                for (int i = 0, j = polygon.Length - 1; i < polygon.Length; j = i++)
                {
                    var (a, b) = (polygon[i], polygon[j]);
                    isInside ^= a.y > y != b.y > y && x < (b.x - a.x) * (y - a.y) / (b.y - a.y) + a.x;
                }
                return isInside;
            }
        );

    // The cells for which this is true of their state here and their middle.
    public Cells Where(Func<bool, double, double, bool> choice)
    {
        var chosen = new Cells();
        for (int i = 0; i < Columns; i++)
        for (int j = 0; j < Rows; j++)
            chosen.isSet[i, j] = choice(isSet[i, j], MiddleOf(i), MiddleOf(j));
        return chosen;
    }

    public bool Contains(double x, double y) => Has(ColumnOf(x), ColumnOf(y));

    public Cells Grown(double radius) => Spread(radius, true);

    public Cells Shrunk(double radius) => Spread(radius, false);

    // The free cells that are connected with this place.
    public Cells FreeAround(double x, double y)
    {
        var found = new Cells();
        var open = new Stack<(int i, int j)>();
        open.Push((ColumnOf(x), ColumnOf(y)));
        while (open.TryPop(out var cell))
        {
            var (i, j) = cell;
            if (i < 0 || j < 0 || i >= Columns || j >= Rows || isSet[i, j] || found.isSet[i, j])
                continue;
            found.isSet[i, j] = true;
            foreach (var step in steps)
                open.Push((i + step.x, j + step.y));
        }
        return found;
    }

    // The outer edges of all connected cells, anticlockwise and with as few corners as possible.
    public IEnumerable<(double x, double y)[]> Outlines()
    {
        var isDone = new bool[Columns, Rows];
        for (int j = 0; j < Rows; j++)
        for (int i = 0; i < Columns; i++)
        {
            if (!Has(i, j) || Has(i, j - 1) || isDone[i, j])
                continue;
            var edge = Follow(i, j, isDone);
            if (Area(edge) > .04) // holes have a negative one
                yield return Simple(edge);
        }
    }

    static double MiddleOf(int cell) => (cell + .5) * Size - Reach;

    static int ColumnOf(double place) => (int)Math.Floor((place + Reach) / Size);

    bool Has(int i, int j) => i >= 0 && j >= 0 && i < Columns && j < Rows && isSet[i, j];

    // Only cells with a neighbour of the other kind can change anything.
    Cells Spread(double radius, bool state)
    {
        int reach = (int)(radius / Size);
        var changed = Where((isSet, _, _) => isSet);
        for (int i = 1; i < Columns - 1; i++)
        for (int j = 1; j < Rows - 1; j++)
        {
            if (isSet[i, j] != state || steps.All(step => isSet[i + step.x, j + step.y] == state))
                continue;
            for (int x = Math.Max(0, i - reach); x <= Math.Min(Columns - 1, i + reach); x++)
            for (int y = Math.Max(0, j - reach); y <= Math.Min(Rows - 1, j + reach); y++)
                if ((x - i) * (x - i) + (y - j) * (y - j) <= reach * reach)
                    changed.isSet[x, y] = state;
        }
        return changed;
    }

    // Walks round an edge with the cells on the left, beginning below the given one.
    List<(double x, double y)> Follow(int column, int row, bool[,] isDone)
    {
        var edge = new List<(double x, double y)>();
        int x = column,
            y = row,
            way = 0;
        do
        {
            if (way == 0)
                isDone[x, y] = true;
            edge.Add((x * Size - Reach, y * Size - Reach));
            x += steps[way].x;
            y += steps[way].y;
            var (left, right) = way switch
            {
                0 => (Has(x, y), Has(x, y - 1)),
                1 => (Has(x - 1, y), Has(x, y)),
                2 => (Has(x - 1, y - 1), Has(x - 1, y)),
                _ => (Has(x, y - 1), Has(x - 1, y - 1)),
            };
            way =
                (
                    way
                    + (
                        right ? 3
                        : left ? 0
                        : 1
                    )
                ) % 4;
        } while (x != column || y != row || way != 0);
        return edge;
    }

    static double Area(List<(double x, double y)> edge)
    {
        double sum = 0;
        for (int i = 0, j = edge.Count - 1; i < edge.Count; j = i++)
            sum += edge[j].x * edge[i].y - edge[i].x * edge[j].y;
        return sum / 2;
    }

    // Splits the edge at two far corners, as a line can only be simplified between its ends.
    static (double x, double y)[] Simple(List<(double x, double y)> edge)
    {
        var first = edge.MaxBy(corner => Square(edge[0], corner));
        int start = edge.IndexOf(first);
        List<(double x, double y)> turned = [.. edge.Skip(start), .. edge.Take(start), first];
        int far = turned.IndexOf(turned.MaxBy(corner => Square(first, corner)));
        return [.. Simplified(turned[..(far + 1)]).SkipLast(1), .. Simplified(turned[far..]).SkipLast(1)];
    }

    static IEnumerable<(double x, double y)> Simplified(List<(double x, double y)> line)
    {
        var (a, b) = (line[0], line[^1]);
        double length = Math.Sqrt(Square(a, b));
        double Off((double x, double y) corner) =>
            Math.Abs((b.x - a.x) * (a.y - corner.y) - (a.x - corner.x) * (b.y - a.y)) / Math.Max(length, 1e-6);
        int most = Enumerable.Range(0, line.Count).MaxBy(i => Off(line[i]));
        return Off(line[most]) < Coarseness ? [a, b] : Simplified(line[..(most + 1)]).SkipLast(1).Concat(Simplified(line[most..]));
    }

    static double Square((double x, double y) a, (double x, double y) b) => (a.x - b.x) * (a.x - b.x) + (a.y - b.y) * (a.y - b.y);
}
