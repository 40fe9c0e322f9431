// The altar's menu, which leads to the choice of match. In a party only the leader can choose.
sealed class AlterMenu : SingleMenu<AlterMenu>
{
    public required SceneObject gameTypeSelectButton,
        customMatchButton;

    // For party members who must wait for their leader: a note, and the way to the party's legends.
    public required SceneObject inParty,
        partyLegendsButton;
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

    protected override void Step() => Show(!Party.IsInParty() || PartyMenu.IsPartyLeader());

    void Show(bool isLeading)
    {
        gameTypeSelectButton.Active = customMatchButton.Active = isLeading;
        inParty.Active = partyLegendsButton.Active = !isLeading;
    }
}
