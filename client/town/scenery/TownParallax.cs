// Moves a layer with the camera: the further away the layer, the more it follows.
public sealed class TownParallax : Component
{
    // −1 stays fixed on the screen, 0 moves like the street, positive values are nearer than the street.
    public float parallaxFactor;

    Vector3 originalPosition,
        cameraOriginalPosition;

    protected override void FirstStep()
    {
        originalPosition = Owner.Position;
        cameraOriginalPosition = Camera.Main!.Owner.Position;
    }

    protected override void LateStep()
    {
        if (Camera.Main is { } camera)
            Owner.Position = originalPosition + (cameraOriginalPosition - camera.Owner.Position) * parallaxFactor;
    }
}
