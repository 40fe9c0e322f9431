namespace Engine;

/// <summary>Lays out children in equal cells, row by row from the upper left corner.</summary>
public sealed class Grid(float cellWidth, float cellHeight) : Layout
{
    readonly Vector2 cell = new(cellWidth, cellHeight);

    public Vector2 Spacing
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>Null fits as many columns as there is room for.</summary>
    public int? Columns
    {
        get;
        set => Change(ref field, value);
    }

    int ColumnCount => Columns ?? Math.Max(1, (int)((Room(0) + Spacing.X + 0.01f) / (cell.X + Spacing.X)));

    private protected override float Measure(int axis)
    {
        int cells = axis == 0 ? Math.Min(ColumnCount, items.Count) : (items.Count + ColumnCount - 1) / ColumnCount;
        return cells == 0 ? 0 : cells * (cell[axis] + Spacing[axis]) - Spacing[axis];
    }

    private protected override void Arrange(int axis)
    {
        float start = (Room(axis) - Measure(axis)) * Alignment(axis);
        for (int i = 0; i < items.Count; i++)
        {
            int at = axis == 0 ? i % ColumnCount : i / ColumnCount;
            Put(items[i], axis, start + at * (cell[axis] + Spacing[axis]), cell[axis], setsSize: true);
        }
    }
}
