// Scales its object down with its distance from the camera.
public sealed class ShrinkByCameraDistance : Component
{
    const float LeastChange = 0.1f;

    // The distance at which the scale would reach zero.
    public float distanceScale = 100;

    float cameraDepth,
        oldDistance,
        startingScale = 1;

    protected override void FirstStep()
    {
        cameraDepth = Camera.Main?.Owner.Position.Z ?? 0;
        startingScale = Owner.LocalScale.X;
    }

    protected override void FixedStep()
    {
        float distance = Owner.Position.Z - cameraDepth;
        if (MathF.Abs(distance - oldDistance) <= LeastChange)
            return;
        oldDistance = distance;
        Owner.LocalScale = new(startingScale - distance / distanceScale);
    }
}
