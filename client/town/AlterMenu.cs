using Quorvale.Analytics;
using Quorvale.Api.Model;

// The altar's menu, which leads to the choice of match. In a party only the leader can choose.
sealed class AlterMenu : SingleMenu<AlterMenu>
{
    public required SceneObject gameTypeSelectButton;

    // The note for party members who must wait for their leader.
    public required SceneObject inParty;
    public required SeasonPreviewPanel seasonPreviewPanel;

    public override void Init()
    {
        base.Init();
        Show(isLeading: true);
    }

    protected override void Activated()
    {
        seasonPreviewPanel.Owner.Active = true;
        Tracker.Track(Event.menu_alter);
    }

    protected override void Step() => Show(!Party.IsInParty() || !Party.IsInLobby() && Party.IsPartyLeader());

    void Show(bool isLeading)
    {
        gameTypeSelectButton.Active = isLeading;
        inParty.Active = !isLeading;
    }
}
