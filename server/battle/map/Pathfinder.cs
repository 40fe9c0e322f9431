using System.Numerics;

namespace Quorvale.Battlefield;

// Finds paths around the forests. A distance field is computed for each goal cell on first use, and cached.
sealed class Pathfinder(Ground ground)
{
    const float Size = 0.75f;
    const int Columns = (int)(Ground.Width / Size) + 1,
        Rows = (int)(Ground.Height / Size) + 1;

    // How many cells ahead a walker looks for a short cut.
    const int Foresight = 14;

    const int Straight = 5,
        Diagonal = 7;

    static readonly int[] neighbours = [1, -1, Columns, -Columns, Columns + 1, Columns - 1, 1 - Columns, -Columns - 1];

    readonly bool[] isFree = [.. Enumerable.Range(0, Columns * Rows).Select(cell => HasRoom(ground, cell))];

    // Shared by all battles without a lock: two threads that compute the same field get the same result.
    readonly ushort[]?[] distances = new ushort[Columns * Rows][];

    // The furthest place on the way to the goal that one can walk to in a straight line.
    public Vector2 Next(Vector2 from, Vector2 goal)
    {
        if (ground.IsOpen(from, goal))
            return goal;
        int end = FreeCellAt(goal),
            cell = FreeCellAt(from);
        ushort[] way = distances[end] ??= Measure(end);
        var next = PlaceOf(cell);
        for (int i = 0; i < Foresight && cell != end; i++)
        {
            cell = Closer(cell, way);
            if (ground.IsOpen(from, PlaceOf(cell)))
                next = PlaceOf(cell);
        }
        return next;
    }

    // The corners of the whole way.
    public IEnumerable<Vector2> Path(Vector2 from, Vector2 goal)
    {
        const int longest = 24;
        yield return from;
        for (int i = 0; i < longest && from != goal; i++)
            yield return from = Next(from, goal);
    }

    static bool HasRoom(Ground ground, int cell)
    {
        const float room = 0.25f;
        var place = PlaceOf(cell);
        return cell % Columns is > 0 and < Columns - 1
            && cell / Columns is > 0 and < Rows - 1
            && ground.IsFree(place + new Vector2(room, 0))
            && ground.IsFree(place - new Vector2(room, 0))
            && ground.IsFree(place + new Vector2(0, room))
            && ground.IsFree(place - new Vector2(0, room));
    }

    static Vector2 PlaceOf(int cell) => new(cell % Columns * Size - Ground.Width / 2, cell / Columns * Size - Ground.Height / 2);

    static int Closer(int cell, ushort[] way)
    {
        int best = cell;
        foreach (int step in neighbours)
            if (way[cell + step] < way[best])
                best = cell + step;
        return best;
    }

    int FreeCellAt(Vector2 place)
    {
        int column = Math.Clamp((int)MathF.Round((place.X + Ground.Width / 2) / Size), 0, Columns - 1),
            row = Math.Clamp((int)MathF.Round((place.Y + Ground.Height / 2) / Size), 0, Rows - 1);
        if (isFree[row * Columns + column])
            return row * Columns + column;
        int best = -1;
        for (int reach = 1; best < 0; reach++)
        for (int y = Math.Max(0, row - reach); y <= Math.Min(Rows - 1, row + reach); y++)
        for (int x = Math.Max(0, column - reach); x <= Math.Min(Columns - 1, column + reach); x++)
        {
            int cell = y * Columns + x;
            if (isFree[cell] && (best < 0 || AwayFrom(cell) < AwayFrom(best)))
                best = cell;
        }
        return best;

        float AwayFrom(int cell) => Vector2.DistanceSquared(PlaceOf(cell), place);
    }

    ushort[] Measure(int goal)
    {
        ushort[] way = new ushort[Columns * Rows];
        Array.Fill(way, ushort.MaxValue);
        way[goal] = 0;
        var open = new PriorityQueue<int, int>();
        open.Enqueue(goal, 0);
        while (open.TryDequeue(out int cell, out int far))
        {
            if (far > way[cell])
                continue;
            for (int i = 0; i < neighbours.Length; i++)
            {
                int next = cell + neighbours[i],
                    there = far + (i < 4 ? Straight : Diagonal);
                if (!isFree[next] || there >= way[next])
                    continue;
                way[next] = (ushort)there;
                open.Enqueue(next, there);
            }
        }
        return way;
    }
}
