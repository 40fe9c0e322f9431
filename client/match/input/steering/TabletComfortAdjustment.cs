// Makes controls larger, out of their corner, in a narrow window: there everything else is small and leaves them room.
sealed class TabletComfortAdjustment : Component
{
    const float Growth = 1.15f;

    protected override void LateStep()
    {
        float scale = ControlInterface.IsTablet ? Growth : 1;
        if (Owner.LocalScale.X != scale)
            Owner.LocalScale = new(scale);
    }
}
