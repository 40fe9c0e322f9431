// Destroys or hides its object unless developer mode is on.
public sealed class ExistInDevModeOnly : Component
{
    public bool hideDontDelete;

    protected override void FirstStep()
    {
        if (QuorvaleSettings.IsDevModeAccess())
            return;
        if (hideDontDelete)
            Owner.Active = false;
        else
            Owner.Destroy();
    }
}
