namespace Engine;

/// <summary>Separate lines in the world, over everything else and equally thick at every zoom. For developers' tools.</summary>
public sealed class DebugLines : Drawable
{
    readonly List<(Vector2 From, Vector2 To, Color Color, float Width)> lines = [];

    public DebugLines() => Layer = sbyte.MaxValue;

    /// <summary>They can be anywhere.</summary>
    public override Box Bounds => new(new(-1e6f), new(2e6f));

    public void Clear() => lines.Clear();

    /// <summary>Stays until <c>Clear</c>. The width is in interface units.</summary>
    public void Add(Vector2 from, Vector2 to, Color color, float width = 2) => lines.Add((from, to, color, width));

    /// <summary>A closed outline.</summary>
    public void Add(ReadOnlySpan<Vector2> corners, Color color, float width = 2)
    {
        for (int i = 0; i < corners.Length; i++)
            Add(corners[i], corners[(i + 1) % corners.Length], color, width);
    }

    protected internal override void Draw(Painter painter)
    {
        var region = painter.View.Region;
        float unit = region.Height / Host.Current.ScreenSize.Y * Interface.Scale;
        Span<Ribbon.Point> ends = stackalloc Ribbon.Point[2];
        foreach (var (from, to, color, width) in lines)
        {
            var low = Vector2.Min(from, to);
            if (!region.Overlaps(new(low - new Vector2(unit), Vector2.Abs(to - from) + new Vector2(2 * unit))))
                continue;
            ends[0] = new(from, width * unit, color.Pack());
            ends[1] = new(to, width * unit, color.Pack());
            Ribbon.Draw(painter, Atlas.Interface.Stroke, ends);
        }
    }
}
