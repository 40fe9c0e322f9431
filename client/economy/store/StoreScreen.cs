/// <summary>
/// Builds the store's whole screen: a scrolling list of three shelves inside a frame, with the
/// market's backdrop and the purse added to it. Only the membership card is made here. The menu
/// gets a row list for each kind of pack, with the function that makes its cards, and fills them
/// once the catalogue is there.
/// </summary>
static class StoreScreen
{
    const float ShelfWidth = 1216,
        TopShelfHeight = 234;

    public static SceneObject Create()
    {
        Showcase.PreparePictures(PackCards.WidePicture);
        var membership = MembershipCard.Create(Place.Center(0, TopShelfHeight));
        // The starter packs' row list uses this shelf too, so their cards join the membership's in
        // one row.
        var topShelf = Shelf(new Row { Spacing = Space.Medium, Fit = Fit.Height }, membership.Wide());
        var packs = Shelf(GridOf(columns: 6, height: 284));
        var coinPacks = Shelf(GridOf(columns: 4, height: 148));
        var list = Lists.Column(Place.Fill(), topShelf, packs, coinPacks);
        var shelves = list.FindChild("Content")!;
        shelves.Add(new ShelfGaps(shelves.Find<Column>()!));
        var bar = list.FindChild("Scroll bar")!.Place!;
        // Shorter by two gaps and moved by one, which leaves a gap free at both ends.
        bar.Size -= new Vector2(0, 2 * Space.Medium);
        bar.Offset = new(0, Space.Medium);
        var menu = new SceneObject("Store", Place.FullHeight(ShelfWidth + Space.Wide))
        {
            new InAppPurchaseMenu
            {
                title = "Store",
                scrollRect = list.Find<ScrollView>()!,
                membershipCard = membership.Find<MembershipCard>()!,
                starterPacks = new(topShelf, () => PackCards.Wide(Place.Center(0, TopShelfHeight)).Wide()),
                packs = new(packs, PackCards.Upright),
                coinPacks = new(coinPacks, CoinPurchaseCard.Create),
            },
            list,
        };
        var frame = Frames.Screen("Store", menu);
        var market = MarketMenu.Create();
        frame.Add(market);
        // Takes the header's index, so the backdrop lies beneath the header.
        market.SiblingIndex = frame.FindChild("Header")!.SiblingIndex;
        frame.Add(Purse.Create(withBoxes: true));
        return frame;
    }

    // A list that is as high as its cards.
    static SceneObject Shelf(Layout layout, params SceneObject[] cards) =>
        new("Shelf", Place.Center(ShelfWidth, 0))
        {
            new Column { Fit = Fit.Height },
            new SceneObject("Content", Place.Center(ShelfWidth, 0)) { layout, cards },
        };

    /// <summary>
    /// The columns and the gaps between them fill the shelf exactly. With a gap of 16, four columns
    /// would be 1232 / 4 - 16 = 292 wide, and 4 * 292 + 3 * 16 = 1216.
    /// </summary>
    static Grid GridOf(int columns, float height) =>
        new((ShelfWidth + Space.Medium) / columns - Space.Medium, height)
        {
            Columns = columns,
            Spacing = new(Space.Medium),
            Fit = Fit.Height,
        };
}
