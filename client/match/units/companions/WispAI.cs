// Hovers about a limb of its unit and never strays far.
public sealed class WispAI : Component
{
    // Game units that it strays at most, and hills of the noise that it passes in a second.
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
