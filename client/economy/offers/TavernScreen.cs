/// <summary>
/// Builds the tavern as one tree of scene objects: the keeper, and a column with the offers window
/// above a row that holds the skip panel and the recruit button. Create calls Offers and Skip, and
/// each of them places a menu component beside the widgets that it hands to it, so those components
/// can change labels, bars and buttons later. Nothing is kept here, and each call builds a new
/// tree.
/// </summary>
static class TavernScreen
{
    /// <summary>
    /// Shared by the column, its lower row and the offers window, so that their edges stay in line.
    /// </summary>
    const float Width = 804;

    public static SceneObject Create()
    {
        // Made before the column, because the offers menu is handed the Keeper component found on
        // it.
        var host = Keeper.Create("tavern");
        // The menu is looked up at the press and not while building, so a press without an
        // instance does nothing.
        var recruit = Buttons.Main("RECRUIT", Place.Center(252, 80), () => RecruitmentMenu.instance?.ShowMenu(), "party");
        var counter = Stacks.Column(
            "Counter",
            Place.Center(218, -36, Width, 610),
            Space.Large,
            Offers(host.Find<Keeper>()!),
            Stacks.Row("Below", Place.Center(Width, 84), Space.Large, Skip().Wide(), recruit)
        );
        recruit.Add(new PreparesPortraits(BuyLegendCard.PortraitSize));
        return BuildingInterior.Create("tavern", new TavernMenu(), "Tavern", host, counter);
    }

    static SceneObject Offers(Keeper host)
    {
        var countdown = Texts.Heading("", Place.Fill(82, 0, 40, 0), size: 21);
        countdown.Label.IsRich = true;
        var row = new Row { Spacing = 20, Align = new(0.5f, 1) };
        // The inset of 90 clears the header strip of 72 and leaves 18 below it.
        var cards = new RowList<ChampionOfferCard>(Lists.Fixed(Place.Fill(24, 90, 24, 24), row), ChampionOfferCard.Create);
        var nobody = Stacks.Column(
            "No offers",
            Place.Center(0, -30, 560, 220),
            Space.Large,
            Kit.Icon("party", Place.Center(112, 112)),
            Texts.Heading("Nobody is looking for work just now.", Place.Center(560, 32), TextAlign.Center),
            Texts.Caption("Wait for the next travellers, or recruit a beginner.", Place.Center(560, 24), TextAlign.Center, size: 17)
        );
        // The window's 508 and the lower row's 84 leave 18 of the column's 610 for the gap between
        // them.
        return new("Offers", Place.Center(Width, 508))
        {
            Kit.Piece("window"),
            new OfferMenu
            {
                cards = cards,
                cardsInput = cards.Element.Add<Group>(),
                noOffersScreen = nobody,
                timeTillRefeshText = countdown.Label,
                host = host,
            },
            new SceneObject("Header", Place.TopStrip(72)) { Kit.Icon("clock", Place.Left(40, 0, 32, 32)), countdown },
            cards.Element,
            nobody,
        };
    }

    static SceneObject Skip()
    {
        var purpose = Texts.Name("New heroes at once", Place.TopLeft(24, 14, 252, 26), size: 17);
        // The path "Inside/Bar" used below must match the tree that Track builds; a renamed child
        // would fail while the screen is being built.
        var bar = ProgressBar.Track("blue", Place.BottomLeft(22, 18, 256, 22), Place.Fill());
        var skip = Buttons.Second("", Place.Right(Space.Large, 0, 228, 56), icon: "gem");
        skip.Name = "Skip";
        return new("Next offers", Place.Center(0, 84))
        {
            Kit.Piece("panel"),
            new SkipTillNewOffersMenu
            {
                barTimeRemaining = bar.FindChild("Inside/Bar")!.Image,
                gemCostToSkipText = skip.Label,
                skipButton = skip.Button,
            },
            purpose,
            bar,
            skip,
        };
    }
}
