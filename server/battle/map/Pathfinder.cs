using System.Numerics;

namespace Quorvale.Battlefield;

// Finds paths around the forests. A distance field is computed for each goal cell on first use, and cached.
sealed class Pathfinder
{
    const float Size = 0.75f;
    const int Columns = (int)(Ground.Width / Size) + 1,
        Rows = (int)(Ground.Height / Size) + 1;

    // How many cells ahead a walker looks for a short cut.
    const int Foresight = 14;

    const int Straight = 5,
        Diagonal = 7;

    static readonly int[] neighbours = [1, -1, Columns, -Columns, Columns + 1, Columns - 1, 1 - Columns, -Columns - 1];

    readonly Ground ground;

    // For each cell a bit for each neighbour that can be reached in a straight line.
    readonly byte[] exits;

    // Shared by all battles without a lock: two threads that compute the same field get the same result.
    readonly ushort[]?[] distances = new ushort[Columns * Rows][];

    public Pathfinder(Ground ground)
    {
        this.ground = ground;
        bool[] hasRoom = [.. Enumerable.Range(0, Columns * Rows).Select(HasRoom)];
        exits = [.. hasRoom.Select((_, cell) => Exits(cell, hasRoom))];
    }

    // The furthest place on the way to the goal that one can walk to in a straight line.
    public Vector2 Next(Vector2 from, Vector2 goal)
    {
        if (ground.IsOpen(from, goal))
            return goal;
        int end = CellAt(goal),
            cell = CellAt(from);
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

    // The middle cell lies in the middle of the map, so that both sides find equal ways.
    static Vector2 PlaceOf(int cell) => new((cell % Columns - Columns / 2) * Size, (cell / Columns - (Rows - 1) / 2f) * Size);

    bool HasRoom(int cell)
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

    byte Exits(int cell, bool[] hasRoom)
    {
        int open = 0;
        for (int i = 0; i < neighbours.Length && hasRoom[cell]; i++)
            if (hasRoom[cell + neighbours[i]] && ground.IsOpen(PlaceOf(cell), PlaceOf(cell + neighbours[i])))
                open |= 1 << i;
        return (byte)open;
    }

    bool HasExit(int cell, int neighbour) => (exits[cell] >> neighbour & 1) != 0;

    int Closer(int cell, ushort[] way)
    {
        int best = cell;
        for (int i = 0; i < neighbours.Length; i++)
            if (HasExit(cell, i) && way[cell + neighbours[i]] < way[best])
                best = cell + neighbours[i];
        return best;
    }

    // The nearest cell from which one can walk on. One that lies behind a wall only counts if there is no other.
    int CellAt(Vector2 place)
    {
        const int near = 2;
        int column = Math.Clamp((int)MathF.Round(place.X / Size) + Columns / 2, 0, Columns - 1),
            row = Math.Clamp((int)MathF.Round(place.Y / Size + (Rows - 1) / 2f), 0, Rows - 1),
            best = -1,
            hidden = -1;
        for (int reach = 0; best < 0 && (reach <= near || hidden < 0); reach++)
        for (int y = Math.Max(0, row - reach); y <= Math.Min(Rows - 1, row + reach); y++)
        for (int x = Math.Max(0, column - reach); x <= Math.Min(Columns - 1, column + reach); x++)
        {
            int cell = y * Columns + x;
            if (exits[cell] == 0)
                continue;
            if (IsNearer(cell, hidden))
                hidden = cell;
            if (IsNearer(cell, best) && ground.IsOpen(place, PlaceOf(cell)))
                best = cell;
        }
        return best < 0 ? hidden : best;

        bool IsNearer(int cell, int other) =>
            other < 0 || Vector2.DistanceSquared(PlaceOf(cell), place) < Vector2.DistanceSquared(PlaceOf(other), place);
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
                if (!HasExit(cell, i) || there >= way[next])
                    continue;
                way[next] = (ushort)there;
                open.Enqueue(next, there);
            }
        }
        return way;
    }
}
