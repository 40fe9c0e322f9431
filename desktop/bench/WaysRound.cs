using System.Numerics;
using Ground = Quorvale.Battlefield.Ground;

namespace Quorvale.Desktop;

// What a person sees at once: whether a short way leads round what is ahead. It is searched cell by cell, regardless of how
// legends are steered.
sealed class WaysRound
{
    // Game units: how much further one wants to get, the longest way to there, and how far aside it may lead.
    const float Headway = 1,
        Longest = 5,
        Aside = 2;

    const int CellsPerUnit = 10;
    const int Columns = (int)Ground.Width * CellsPerUnit,
        Rows = (int)Ground.Height * CellsPerUnit;

    // A legend that stands at a wall may be this many cells away from the first free one.
    const int Nearness = 2;

    static readonly (int X, int Y)[] around = [(0, 0), (1, 0), (-1, 0), (0, 1), (0, -1), (1, 1), (1, -1), (-1, 1), (-1, -1)];

    readonly bool[] isFree = new bool[Columns * Rows];

    // For all that stands in the world now.
    public WaysRound()
    {
        bool[] isOpen = new bool[isFree.Length];
        Parallel.For(0, isOpen.Length, cell => isOpen[cell] = Colliders.At(PlaceOf(cell)) == null);
        for (int y = 1; y < Rows - 1; y++)
        for (int x = 1; x < Columns - 1; x++)
            isFree[y * Columns + x] = Array.TrueForAll(around, side => isOpen[(y + side.Y) * Columns + x + side.X]);
    }

    public bool LeadOn(Vector2 from, Vector2 direction)
    {
        var aside = new Vector2(-direction.Y, direction.X);
        var lengths = new Dictionary<int, float>();
        var open = new PriorityQueue<int, float>();
        int start = CellOf(from);
        for (int y = -Nearness; y <= Nearness; y++)
        for (int x = -Nearness; x <= Nearness; x++)
            Reach(start + y * Columns + x, 0);
        while (open.TryDequeue(out int cell, out float length))
        {
            if (Vector2.Dot(PlaceOf(cell) - from, direction) >= Headway)
                return true;
            if (length == lengths[cell])
                foreach (var (x, y) in around)
                    Reach(cell + y * Columns + x, length + MathF.Sqrt(x * x + y * y) / CellsPerUnit);
        }
        return false;

        void Reach(int cell, float length)
        {
            if (!isFree[cell] || length > Longest || MathF.Abs(Vector2.Dot(PlaceOf(cell) - from, aside)) > Aside)
                return;
            if (lengths.TryGetValue(cell, out float known) && known <= length)
                return;
            lengths[cell] = length;
            open.Enqueue(cell, length);
        }
    }

    static int CellOf(Vector2 place) =>
        (int)((place.Y + Ground.Height / 2) * CellsPerUnit) * Columns + (int)((place.X + Ground.Width / 2) * CellsPerUnit);

    static Vector2 PlaceOf(int cell) =>
        new((cell % Columns + 0.5f) / CellsPerUnit - Ground.Width / 2, (cell / Columns + 0.5f) / CellsPerUnit - Ground.Height / 2);
}
