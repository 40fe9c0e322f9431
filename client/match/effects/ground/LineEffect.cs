// A line on the ground that a level's script draws.
public sealed class LineEffect : Component
{
    const float Depth = 8,
        Width = 1.5f;

    // With the array "p" of points and the time "t" that it stays.
    public void Init(Fields data)
    {
        if (Owner.Find<Line>() is not { } line)
            return;
        line.SetPoints([.. data.List("p").Objects.Select(p => p.Point("x", "y"))]);
        (line.StartWidth, line.EndWidth) = (Width, Width);
        Owner.Position = new(0, 0, Depth);
        Owner.Destroy(data.Float("t"));
    }
}
