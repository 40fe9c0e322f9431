public sealed class SimpleSpin : Component
{
    // Degrees for each sixtieth of a second.
    public float speed;

    protected override void Step() => Owner.LocalAngle += speed * Sixtieths.Passed;
}
