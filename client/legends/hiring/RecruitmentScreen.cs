/// <summary>
/// Builds the recruitment window: a row of the legends on offer above a grid of the classes that
/// can always be bought, each under a heading. No records are read here. UnitsOnOfferPanel and
/// BuyBaseLegendsPanel are put beside or on their lists and fill them once activated. Both lists
/// hold BuyLegendCard, the upper one in its wide layout and the lower one as tiles.
/// </summary>
static class RecruitmentScreen
{
    public static SceneObject Create()
    {
        var menu = Stacks.Column(
            "Recruitment",
            Place.Fill(0, -Space.Small, 0, -Space.Tiny),
            Space.Tiny,
            Heading("IN TOWN TODAY"),
            Offers(),
            Heading("UNTRAINED, BUT ALWAYS HERE"),
            BasicLegends()
        );
        menu.Add(new RecruitmentMenu { title = "RECRUIT" });
        var frame = Frames.Window("Recruitment", 1128, 692, "party", menu);
        frame.FindChild("Window")!.Add(new SceneObject("Balance", Place.Fill(0, -6, 64, 0)) { Purse.Create() });
        return frame;
    }

    static SceneObject Heading(string term) => Texts.Caption(term, Place.Center(0, 26), size: 15).Wide();

    static SceneObject Offers()
    {
        var loading = ListNotes.Loading();
        var cards = new RowList<BuyLegendCard>(
            Lists.Fixed(Place.Fill(), new Row { Spacing = 8 }),
            BuyLegendCard.CreateWide,
            empty: "Nobody is looking for work just now."
        );
        // The loading note and the cards share this space; the panel shows one and hides the
        // other, depending on whether the offers have arrived.
        return new SceneObject("Offers", Place.Center(0, 128))
        {
            new UnitsOnOfferPanel { loadingPanel = loading, recruitsPanel = cards },
            loading,
            cards.Element,
        }.Wide();
    }

    static SceneObject BasicLegends()
    {
        var cards = new RowList<BuyLegendCard>(
            Lists.Grid(Place.Center(0, 0), BuyLegendCard.TileWidth, BuyLegendCard.TileHeight),
            BuyLegendCard.CreateTile
        );
        cards.Element.Add(new BuyBaseLegendsPanel { cards = cards });
        return cards.Element.Wide().Tall();
    }
}
