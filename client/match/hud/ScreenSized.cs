// Scales a world canvas to match the rest of the interface at any zoom.
sealed class ScreenSized : Component
{
    protected override void Activated() => LateStep();

    protected override void LateStep()
    {
        if (Camera.Main is { } camera && Interface.Scale / camera.PixelsPerUnit is var unit && Owner.LocalScale.X != unit)
            Owner.LocalScale = new(unit);
    }
}
