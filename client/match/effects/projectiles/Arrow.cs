// Lets the picture of a drawn arrow run towards its tip, ever more slowly, until the arrow is gone.
public sealed class Arrow : Component
{
    // In pictures.
    const float LongestWay = -2;

    public required Line renderer;

    // The share of the remaining way per second.
    public required float textureSpeed;

    // Seconds.
    public required float lifeSpan;

    readonly FlowMaterial flow = new();

    protected override void Created() => renderer.Material = flow;

    protected override void FirstStep() => Owner.Destroy(lifeSpan);

    protected override void Step() => flow.Offset = new(float.Lerp(flow.Offset.X, LongestWay, MathF.Min(Time.Step * textureSpeed, 1)), 0);
}
