// Enlarges the controls in a narrow window, where the rest of the interface is smaller and leaves them room.
sealed class NarrowScreenGrowth : Component
{
    const float Growth = 1.15f;

    protected override void LateStep()
    {
        float scale = ControlInterface.IsTablet ? Growth : 1;
        if (Owner.LocalScale.X != scale)
            Owner.LocalScale = new(scale);
    }
}
