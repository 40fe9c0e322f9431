// A way on the ground that a level's script draws. Its arrows move to where it leads.
public sealed class LineEffect : Component
{
    const float Depth = 8,
        Width = 1.5f;

    // How many arrows pass a spot each second.
    const float Pace = 1.2f;

    // How often the picture is repeated along each stretch that is as long as the line is wide, and across the line.
    public Vector2 textureScale = new(2, 1);

    FlowMaterial flow = null!;

    protected override void Created() => Owner.Find<Line>()?.Material = flow = new();

    protected override void Step() => flow.Offset = new(1 - Time.Now * Pace % 1, 0);

    // "p" holds the points, "t" the lifetime in seconds.
    public void Init(Fields data)
    {
        if (Owner.Find<Line>() is not { } line)
            return;
        line.SetPoints([.. data.List("p").Objects.Select(p => p.Point("x", "y"))]);
        line.StartWidth = Width;
        line.EndWidth = Width;
        float length = line.Points.Zip(line.Points.Skip(1), Vector2.Distance).Sum();
        flow.Tiling = textureScale * new Vector2(MathF.Max(1, MathF.Round(length / Width)), 1);
        Owner.Position = new(0, 0, Depth);
        Owner.Destroy(data.Float("t"));
    }
}
