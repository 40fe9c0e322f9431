/// Moves a layer against the camera, the further away the more with it.
sealed class Parallax(Vector2 cameraAtStart, float strength, float y) : Component
{
    protected override void LateStep()
    {
        if (Camera.Main is { } camera)
            Owner.LocalPosition = new((cameraAtStart - new Vector2(camera.Owner.X, camera.Owner.Y)) * strength + new Vector2(0, y), 0);
    }
}
