using Quorvale.Analytics;
using Quorvale.Api.Model;

// Where every match begins: the way to the kinds of matches, for those who lead.
public sealed class AlterMenu : SingleMenu<AlterMenu>
{
    public required SceneObject gameTypeSelectButton;

    // For those who have to wait for their party's leader.
    public required SceneObject inParty;

    public override void Init()
    {
        base.Init();
        Show(isLeading: true);
    }

    protected override void Activated() => Tracker.Track(Event.menu_alter);

    protected override void Step() => Show(!Party.IsInParty() || !Party.IsInLobby() && Party.IsPartyLeader());

    void Show(bool isLeading)
    {
        gameTypeSelectButton.Active = isLeading;
        inParty.Active = !isLeading;
    }
}
