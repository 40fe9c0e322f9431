// Rotates about the y axis.
public sealed class Spinner : Component
{
    // Degrees a second.
    public float spinRate;

    protected override void Step() => Owner.LocalAngles += new Vector3(0, spinRate * Time.Step, 0);
}
