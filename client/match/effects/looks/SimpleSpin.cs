public sealed class SimpleSpin : Component
{
    // Degrees per sixtieth of a second.
    public float speed;

    protected override void Step() => Owner.LocalAngle += speed * Sixtieths.Elapsed;
}
