// Destroys or hides its object unless developer mode is on.
public sealed class ExistInDevModeOnly : Component
{
    public bool hideDontDelete;

    protected override void FirstStep()
    {
        if (QuorvaleSettings.IsDevModeAccess())
            return;
        Owner.Active = false; // at once, as it would be drawn once more before it is destroyed
        if (!hideDontDelete)
            Owner.Destroy();
    }
}
