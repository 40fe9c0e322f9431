// Keeps a canvas that stands in the world as large as the rest of the interface, however near the camera is.
sealed class ScreenSized : Component
{
    protected override void Activated() => LateStep();

    protected override void LateStep()
    {
        if (Camera.Main is { } camera && Interface.Scale / camera.PixelsPerUnit is var unit && Owner.LocalScale.X != unit)
            Owner.LocalScale = new(unit);
    }
}
