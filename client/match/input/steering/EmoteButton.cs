/*
 * Ties a button to the legend given to Init, which sets the press action and hides the button if
 * no emote is found; Step then blocks presses while the emote plays.
 */
using Quorvale.Api.Model;

// Makes the controlled legend play its emote.
public sealed class EmoteButton : Component
{
    public required Button button;

    Unit? unit;

    public void Init(Unit unit)
    {
        this.unit = unit;
        Owner.Active = unit.GetChampionApiData() is { } legend && Emote.GetEmoteByKey(legend.CurrentEmote) != null;
        button.Action = unit.ControlUnitEmote;
    }

    protected override void Step() => button.IsInteractable = unit.Exists() && !unit.IsInEmoteAnimation();
}
