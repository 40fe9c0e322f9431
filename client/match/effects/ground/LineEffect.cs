// A line on the ground that a level's script draws.
public sealed class LineEffect : Component
{
    const float Depth = 8,
        Width = 1.5f;

    // How often the picture is repeated along the line and across it.
    public Vector2 textureScale = Vector2.One;

    protected override void Created() => Owner.Find<Line>()?.Material = new FlowMaterial { Tiling = textureScale };

    // "p" holds the points, "t" the lifetime in seconds.
    public void Init(Fields data)
    {
        if (Owner.Find<Line>() is not { } line)
            return;
        line.SetPoints([.. data.List("p").Objects.Select(p => p.Point("x", "y"))]);
        line.StartWidth = Width;
        line.EndWidth = Width;
        Owner.Position = new(0, 0, Depth);
        Owner.Destroy(data.Float("t"));
    }
}
