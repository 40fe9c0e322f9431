/// Says what a thing is, next to it.
public sealed class CustomTooltip : Component
{
    public required SceneObject tooltipHolder;
    public required Label tooltipText;
    public required string tooltip;
    public bool attemptTranslate = true;

    /// <summary>
    /// The text is written once, here, so a later change of the tooltip field doesn't reach the
    /// label. The holder is hidden until TurnOnTooltip.
    /// </summary>
    protected override void FirstStep()
    {
        tooltipText.Text = attemptTranslate ? Localization.Localize(tooltip) : tooltip;
        TurnOffToolTip();
    }

    public void TurnOnTooltip() => tooltipHolder.Active = true;

    public void TurnOffToolTip() => tooltipHolder.Active = false;
}
