// Looks smaller the deeper it lies.
public sealed class ShrinkByCameraDistance : Component
{
    const float LeastChange = 0.1f;

    // Depth at which it would vanish.
    public float distanceScale = 100;

    float cameraDepth,
        oldDistance,
        startingScale = 1;

    protected override void FirstStep() => (cameraDepth, startingScale) = (Camera.Main?.Owner.Position.Z ?? 0, Owner.LocalScale.X);

    protected override void FixedStep()
    {
        float distance = Owner.Position.Z - cameraDepth;
        if (MathF.Abs(distance - oldDistance) <= LeastChange)
            return;
        oldDistance = distance;
        Owner.LocalScale = new(startingScale - distance / distanceScale);
    }
}
