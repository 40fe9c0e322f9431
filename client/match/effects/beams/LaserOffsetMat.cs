// Makes a beam's picture stream along its line.
public sealed class LaserOffsetMat : Component
{
    // Pictures per second.
    const float Speed = 5;

    public required Line renderer;

    readonly FlowMaterial flow = new();
    float offset;

    protected override void Created() => renderer.Material = flow;

    // The picture is one game unit long.
    protected override void LateStep()
    {
        offset = (offset + Speed * Time.Step) % 1;
        flow.Tiling = new(MathF.Max(1, Vector2.Distance(renderer.Points[0], renderer.Points[^1])), 1);
        flow.Offset = new(-offset, 0);
    }
}
