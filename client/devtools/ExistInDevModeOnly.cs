// Removes its object from the game of everybody who is no developer, or only hides it.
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
