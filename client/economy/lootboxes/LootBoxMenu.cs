using System.Globalization;

/// <summary>The kinds of loot boxes that the player owns. A press on one opens a box of that kind.</summary>
sealed class LootBoxMenu : SingleMenu<LootBoxMenu>
{
    // As many as can stand side by side in the vault.
    const int MostKinds = 3;

    public required SceneObject noLootBoxes;
    public required RowList<LootBoxOpenerCard> lootBoxes;
    public required OpenLootBoxMenu openLootBoxMenu;

    protected override void Activated() => this.WatchAlways(Fill, State.lootBoxes);

    void Fill()
    {
        List<Lootbox> owned = [.. State.lootBoxes.t?.Boxes?.Where(kind => kind?.Count > 0).Take(MostKinds) ?? []];
        lootBoxes.Show(owned, FillCard);
        noLootBoxes.Active = owned.Count == 0;
        lootBoxes.Element.Active = owned.Count > 0;
        Tracker.Track(Event.menu_lootbox);
    }

    void FillCard(LootBoxOpenerCard card, Lootbox kind)
    {
        card.countText.Text = kind.Count!.Value.ToString("####0", CultureInfo.InvariantCulture);
        card.Owner.Button.Action = () => openLootBoxMenu.Open(kind);
    }

    /// <summary>Opens the store above this list, so that the player comes back to the boxes bought there.</summary>
    public void GetMoreBoxes()
    {
        if (!IsShowing())
            ShowMenu();
        InAppPurchaseMenu.ScrollToChests();
    }
}
