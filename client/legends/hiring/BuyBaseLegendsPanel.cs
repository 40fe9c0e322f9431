// The legend classes that can always be bought, the cheapest first. A card opens its class in the library.
sealed class BuyBaseLegendsPanel : Component
{
    public required RowList<BuyLegendCard> cards;

    protected override void Activated() => this.Watch(Init);

    public void Init()
    {
        // Without the tuning tables there is nothing to list, and the cards stay as they are.
        if (!Tuner.isLoaded)
            return;
        var units = Tuner.Section("units");
        // OrderBy is stable, so classes of equal price keep their order in the table.
        cards.Show(units.Keys.Where(key => LegendClasses.IsForSale(units[key])).OrderBy(key => CostOf(units[key])), Fill);
    }

    static int CostOf(Json unit) => (int)unit["coinCost"].Number;

    static void Fill(BuyLegendCard card, string legendClass)
    {
        var unit = Tuner.Section("units")[legendClass];
        card.nameText.Text = unit.Words("name").ToUpperInvariant();
        card.profileImage.Picture = AssetCache.GetProfile(legendClass);
        card.costText.Text = LegendClasses.PriceText(unit);
        card.cost = CostOf(unit);
        // The price button does not buy either: it leads to the library entry, whose own button
        // opens the confirmation. While there is no library menu, a press does nothing.
        card.infoButton.Action =
            card.button.Action =
            card.purchaseButton.Action =
                () => LibraryMenu.instance?.ShowLegendEntry(legendClass, show: true);
    }
}
