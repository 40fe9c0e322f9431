// Swings as if somebody had just hit it.
public sealed class DojoPunchingBag : Component
{
    public float speed = 3;

    // Degrees to each side.
    public float sway = 10;

    // The two ends of the swing, in degrees.
    float gotToAngle,
        gotToAngleB;
    float elapsedTime;

    protected override void FirstStep() => (gotToAngle, gotToAngleB) = (sway, -sway);

    protected override void Step()
    {
        elapsedTime += Time.Step;
        Owner.LocalAngle = float.Lerp(gotToAngle, gotToAngleB, (MathF.Sin(elapsedTime * speed) + 1) * 0.5f);
    }
}
