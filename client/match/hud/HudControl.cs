// A part of the HUD that is pressed in a hurry, and that comes and goes.
sealed class HudControl : CoversFight
{
    protected override void Deactivated()
    {
        base.Deactivated();
        LatePresses.Take(Owner);
    }
}
