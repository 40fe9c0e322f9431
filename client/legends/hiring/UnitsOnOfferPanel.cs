/// <summary>The legends on offer in the recruitment menu. A card opens its legend's details, where it is hired for coins.</summary>
sealed class UnitsOnOfferPanel : SingleComponent<UnitsOnOfferPanel>
{
    public required SceneObject loadingPanel;
    public required RowList<BuyLegendCard> recruitsPanel;

    protected override void Activated() => this.Watch(Init, State.offers);

    /// <summary>Fills the cards from the offers, or shows that those are still loading.</summary>
    public void Init()
    {
        var offers = State.offers.t;
        loadingPanel.Active = offers == null;
        recruitsPanel.Element.Active = offers != null;
        if (offers == null)
            return;
        var legends = offers.Champions ?? [];
        OfferOrder.Sort(legends, isArcherFirst: TownTutorialManager.IsInTownTutorial());
        recruitsPanel.Show(legends.Take(OfferMenu.MostCards), Fill);
    }

    static void Fill(BuyLegendCard card, Champion legend)
    {
        card.nameText.Text = legend.Name?.ToUpperInvariant() ?? "";
        card.classText?.Text = Tuner.Section("units")[legend.ChampionClass ?? ""].Words("name");
        card.profileImage.Picture = AssetCache.GetProfile(legend.ChampionClass);
        card.cost = legend.CoinCost ?? 0;
        card.costText.Text = Amounts.Grouped(card.cost);
        card.infoButton.Action = () => LibraryMenu.instance?.ShowLegendEntry(legend.ChampionClass, show: true);
        card.button.Action = card.purchaseButton.Action = () =>
            ChampionMenu.instance?.Load(legend, isSpendingGems: true, isAbleToSwapThroughLegends: false);
    }
}
