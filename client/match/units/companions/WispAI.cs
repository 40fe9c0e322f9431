// Drifts around one bone of its unit.
public sealed class WispAI : Component
{
    // The maximum drift in game units, and the speed at which the noise is sampled.
    const float radius = 0.6f,
        idleSpeed = 0.5f;

    public Bone? point;

    float offset;

    protected override void FirstStep() => offset = Dice.Between(0, 1000);

    protected override void Step()
    {
        float time = Time.Now * idleSpeed;
        var stray = new Vector2(Noise.At(time, offset), Noise.At(offset, time)) - new Vector2(0.5f);
        Owner.LocalPosition = new(point!.Position + 2 * radius * stray, 0);
    }
}
