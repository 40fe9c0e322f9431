// Moves a layer against the camera: the further away it is, the more it goes along.
public sealed class TownParallax : Component
{
    // −1 for what stands still on the screen, 0 for the street, more for what is nearer than that.
    public float parallaxFactor;

    Vector3 originalPosition,
        cameraOriginalPosition;

    protected override void FirstStep() => (originalPosition, cameraOriginalPosition) = (Owner.Position, Camera.Main!.Owner.Position);

    protected override void LateStep()
    {
        if (Camera.Main is { } camera)
            Owner.Position = originalPosition + (cameraOriginalPosition - camera.Owner.Position) * parallaxFactor;
    }
}
